import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from "react";
import { Animated, ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { arrowKeyProps } from "../../platform/accessibility/keyboardProps";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { PressableOpacity } from "../PressableOpacity";
import { GetIcon } from "../icons/GetIcon";
import { Text } from "../text/Text";
import { Backdrop } from "./Backdrop";
import { Portal } from "./Portal";
import { useLayerAnimation } from "./useLayerAnimation";

export interface MenuOption<Key extends string> {
  key: Key;
  label: string;
  hint?: string;
  /** As in "edit|Feather". */
  icon?: string;
  /** For what can't be taken back. */
  isDanger?: boolean;
}

/** Where the button lies in the window. */
interface ButtonPosition {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface OptionsProps<Key extends string> {
  options: readonly MenuOption<Key>[];
  onSelect: (key: Key) => void;
  onClose: () => void;
}

function Options<Key extends string>({
  options,
  onSelect,
  onClose,
  position,
}: OptionsProps<Key> & { position: ButtonPosition }) {
  const { colors, isDark } = useTheme();
  const { width, height } = useWindowSizes();
  const { space, corner, minTouchSize } = useSpacing();
  const insets = useSafeAreaInsets();
  const { progress } = useLayerAnimation();
  const first = useRef<View>(null);
  useEffect(() => first.current?.focus(), []);

  const above = position.y - insets.top - space.sm;
  const below = height - insets.bottom - position.y - position.height - space.sm;
  const isBelow = below >= Math.min(above, options.length * (minTouchSize + 1));
  const isRight = position.x + position.width / 2 > width / 2;

  return (
    <View style={styles.layer}>
      <Backdrop progress={progress} color="transparent" onPress={onClose} />
      <Animated.View
        style={[
          styles.box,
          {
            maxWidth: width - 2 * space.lg,
            maxHeight: isBelow ? below : above,
            borderRadius: corner.card,
            borderColor: colors.NEUTRAL.neutral6,
            backgroundColor: isDark ? colors.NEUTRAL.neutral2 : colors.white,
            opacity: progress,
          },
          isBelow ? { top: position.y + position.height } : { bottom: height - position.y },
          isRight
            ? { right: Math.max(space.sm, width - position.x - position.width) }
            : { left: Math.max(space.sm, position.x) },
        ]}
      >
        <ScrollView bounces={false}>
          <View {...arrowKeyProps}>
            {options.map(({ key, label, hint, icon, isDanger }, index) => {
              const colour = isDanger ? colors.DANGER.danger11 : colors.NEUTRAL.neutral12;
              return (
                <PressableOpacity
                  key={key}
                  ref={index ? undefined : first}
                  accessibilityLabel={label}
                  accessibilityHint={hint}
                  onPress={() => {
                    onClose();
                    onSelect(key);
                  }}
                  style={[
                    styles.option,
                    { minHeight: minTouchSize, gap: space.md, paddingHorizontal: space.md, paddingVertical: space.sm },
                    index > 0 && { borderTopWidth: 1, borderTopColor: colors.border },
                  ]}
                >
                  {icon ? GetIcon(icon, isDanger ? colour : colors.NEUTRAL.neutral11, 18) : null}
                  <Text variant="regular.text" style={[styles.label, { color: colour }]}>
                    {label}
                  </Text>
                </PressableOpacity>
              );
            })}
          </View>
        </ScrollView>
      </Animated.View>
    </View>
  );
}

interface OptionsMenuProps<Key extends string> extends Omit<OptionsProps<Key>, "onClose"> {
  /** Of the button, and of what it opens. */
  label: string;
  hint?: string;
  /** What the button shows. */
  children: ReactNode | ((isOpen: boolean) => ReactNode);
}

/** A button with its choices under it, or above it when there is more room. */
export function OptionsMenu<Key extends string>({ label, hint, children, ...options }: OptionsMenuProps<Key>) {
  const { width, height } = useWindowSizes();
  const { minTouchSize } = useSpacing();
  const button = useRef<View>(null);
  /** Known while the menu is open. */
  const [buttonPosition, setButtonPosition] = useState<ButtonPosition>();
  const isOpen = buttonPosition !== undefined;

  const open = () =>
    button.current?.measure((_x, _y, w, h, x, y) => {
      const isInSight = y + h > 0 && y < height; // a turn of the phone can take it out
      setButtonPosition(isInSight ? { x, y, width: w, height: h } : undefined);
    });
  const close = () => setButtonPosition(undefined);
  const stayAtButton = useEffectEvent(() => {
    if (isOpen) open();
  });
  useEffect(() => stayAtButton(), [width, height]);

  return (
    <View ref={button} collapsable={false} style={styles.button}>
      <PressableOpacity
        accessibilityLabel={label}
        accessibilityHint={hint}
        aria-expanded={isOpen}
        onPress={open}
        style={[styles.face, { minWidth: minTouchSize, minHeight: minTouchSize }]}
      >
        {typeof children === "function" ? children(isOpen) : children}
      </PressableOpacity>
      <Portal visible={isOpen} label={label} onBack={close}>
        {buttonPosition ? <Options {...options} position={buttonPosition} onClose={close} /> : null}
      </Portal>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1 },
  box: {
    position: "absolute",
    minWidth: 160,
    borderWidth: 1,
    overflow: "hidden",
    boxShadow: "0 4px 16px #0b0e1830",
  },
  option: { flexDirection: "row", alignItems: "center" },
  label: { flexShrink: 1 },
  button: { alignSelf: "flex-start" },
  face: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
});
