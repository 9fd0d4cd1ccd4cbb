import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { PressableOpacity } from "../PressableOpacity";
import { GetIcon } from "../icons/GetIcon";

interface HeaderButtonProps {
  label: string;
  hint: string;
  onPress: () => void;
  icon?: string;
  /** Shows the icon in the accent colour. */
  hasAccentColor?: boolean;
  /** Wider variant with a background and border in the accent colour. */
  isHighlighted?: boolean;
  /** Variant without a background. */
  isPlain?: boolean;
  /** State of a toggle button, which screen readers announce. Omit it for other buttons. */
  isOn?: boolean;
  /** Rendered instead of an icon. */
  children?: ReactNode;
}

/** Button at the right of the header. */
export function HeaderButton({
  label,
  hint,
  onPress,
  icon,
  hasAccentColor,
  isOn,
  isHighlighted,
  isPlain,
  children,
}: HeaderButtonProps) {
  const { colors } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  const { corner, minTouchSize } = useSpacing();
  const color = hasAccentColor || isOn || isHighlighted ? colors.ACCENT.accent11 : colors.NEUTRAL.neutral11;
  const diameter = wp(isLandscape ? 5.5 : 9.5);
  const roundStyle = {
    width: diameter,
    height: diameter,
    borderRadius: diameter,
    backgroundColor: colors.NEUTRAL.neutral3,
  };
  const highlightedStyle = {
    width: wp(isLandscape ? 5.5 : 10),
    height: wp(isLandscape ? 5.5 : 8.2),
    borderRadius: corner.card,
    borderWidth: 1,
    borderColor: colors.ACCENT.accent11,
    backgroundColor: colors.ACCENT.accent3,
  };
  const iconSize = isPlain ? wp(isLandscape ? 4 : 7) : wp(isLandscape ? 3 : 5);

  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityHint={hint}
      aria-pressed={isOn}
      accessibilityState={isOn === undefined ? undefined : { selected: isOn }}
      onPress={onPress}
      style={[styles.centred, { minHeight: minTouchSize, minWidth: minTouchSize }]}
    >
      <View style={[styles.centred, isHighlighted ? highlightedStyle : !isPlain && roundStyle]}>
        {icon ? GetIcon(icon, color, { exact: iconSize }) : children}
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: "center", justifyContent: "center" } });
