import { View } from "react-native";

import { PressableOpacity } from "../../../components/PressableOpacity";
import { Text } from "../../../components/text/Text";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";

interface TagProps {
  tag: string;
  /** True to fill the background with a colour, so that the tag looks like a badge. */
  bg?: boolean;
  /** Removes the minimum height and reduces the padding. */
  noPadding?: boolean;
  /** If undefined, the tag can't be pressed. */
  onTagPress?: () => void;
}

/** Renders a single tag. */
export function Tags({ tag, bg = false, noPadding = false, onTagPress }: TagProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, corner, scale } = useSpacing();
  const style = {
    maxWidth: "100%" as const,
    minHeight: noPadding ? undefined : scale(36),
    justifyContent: "center" as const,
    paddingHorizontal: noPadding ? 6 : space.md,
    borderWidth: 1,
    borderRadius: corner.small,
    borderColor: colors.ACCENT.accent11,
    backgroundColor: bg ? colors.ACCENT.accent9 : undefined,
  };
  const label = (
    <Text variant={bg ? "regular.h9" : "regular.h8"} tone="accent" style={bg && { color: colors.buttonText }}>
      {tag}
    </Text>
  );
  if (!onTagPress) return <View style={style}>{label}</View>;
  return (
    <PressableOpacity
      accessibilityLabel={tag}
      accessibilityHint={t("story:tagHint", { tag })}
      hitSlop={4}
      onPress={onTagPress}
      style={style}
    >
      {label}
    </PressableOpacity>
  );
}
