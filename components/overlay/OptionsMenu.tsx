import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from "react";
import { Animated, ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { arrowsLead } from "../../platform/accessibility/keys";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { GetIcon } from "../icons/GetIcon";
import { Press } from "../Press";
import { Text } from "../text/Text";
import { Backdrop } from "./Backdrop";
import { Portal } from "./Portal";
import { useLayerMotion } from "./useLayerMotion";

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
interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface OptionsProps<Key extends string> {
  options: readonly MenuOption<Key>[];
  onChoose: (key: Key) => void;
  onClose: () => void;
}

function Options<Key extends string>({ options, onChoose, onClose, place }: OptionsProps<Key> & { place: Place }) {
  const { colors, isDark } = useTheme();
  const { width, height } = useWindowSizes();
  const { space, corner, touch } = useRhythm();
  const insets = useSafeAreaInsets();
  const { progress } = useLayerMotion();
  const first = useRef<View>(null);
  useEffect(() => first.current?.focus(), []);

  const above = place.y - insets.top - space.near;
  const below = height - insets.bottom - place.y - place.height - space.near;
  const isBelow = below >= Math.min(above, options.length * (touch + 1));
  const isRight = place.x + place.width / 2 > width / 2;

  return (
    <View style={styles.layer}>
      <Backdrop progress={progress} color="transparent" onPress={onClose} />
      <Animated.View
        style={[
          styles.box,
          {
            maxWidth: width - 2 * space.edge,
            maxHeight: isBelow ? below : above,
            borderRadius: corner.card,
            borderColor: colors.NEUTRAL.neutral6,
            backgroundColor: isDark ? colors.NEUTRAL.neutral2 : colors.white,
            opacity: progress,
          },
          isBelow ? { top: place.y + place.height } : { bottom: height - place.y },
          isRight
            ? { right: Math.max(space.near, width - place.x - place.width) }
            : { left: Math.max(space.near, place.x) },
        ]}
      >
        <ScrollView bounces={false}>
          <View {...arrowsLead}>
            {options.map(({ key, label, hint, icon, isDanger }, index) => {
              const colour = isDanger ? colors.DANGER.danger11 : colors.NEUTRAL.neutral12;
              return (
                <Press
                  key={key}
                  ref={index ? undefined : first}
                  accessibilityLabel={label}
                  accessibilityHint={hint}
                  onPress={() => {
                    onClose();
                    onChoose(key);
                  }}
                  style={[
                    styles.option,
                    { minHeight: touch, gap: space.apart, paddingHorizontal: space.apart, paddingVertical: space.near },
                    index > 0 && { borderTopWidth: 1, borderTopColor: colors.border },
                  ]}
                >
                  {icon ? GetIcon(icon, isDanger ? colour : colors.NEUTRAL.neutral11, 18) : null}
                  <Text set="regular.text" style={[styles.label, { color: colour }]}>
                    {label}
                  </Text>
                </Press>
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
  const { touch } = useRhythm();
  const button = useRef<View>(null);
  /** Known while the menu is open. */
  const [place, setPlace] = useState<Place>();
  const isOpen = place !== undefined;

  const open = () =>
    button.current?.measure((_x, _y, w, h, x, y) => {
      const isInSight = y + h > 0 && y < height; // a turn of the phone can take it out
      setPlace(isInSight ? { x, y, width: w, height: h } : undefined);
    });
  const close = () => setPlace(undefined);
  const stayAtButton = useEffectEvent(() => {
    if (isOpen) open();
  });
  useEffect(() => stayAtButton(), [width, height]);

  return (
    <View ref={button} collapsable={false} style={styles.button}>
      <Press
        accessibilityLabel={label}
        accessibilityHint={hint}
        aria-expanded={isOpen}
        onPress={open}
        style={[styles.face, { minWidth: touch, minHeight: touch }]}
      >
        {typeof children === "function" ? children(isOpen) : children}
      </Press>
      <Portal visible={isOpen} label={label} onBack={close}>
        {place ? <Options {...options} place={place} onClose={close} /> : null}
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
