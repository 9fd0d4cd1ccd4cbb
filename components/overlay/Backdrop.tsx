import { Animated, Pressable, StyleSheet } from "react-native";

interface BackdropProps {
  /** Opacity, from 0 to 1. */
  opacity: Animated.Value;
  color?: string;
  onPress?: () => void;
  /** Without a label, screen readers and keyboards skip the backdrop. They can close the dialog in other ways. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** Dims the screen behind a dialog, sheet or menu. */
export function Backdrop({
  opacity,
  color = "#0b0e1880",
  onPress,
  accessibilityLabel,
  accessibilityHint,
}: BackdropProps) {
  return (
    <Animated.View
      aria-hidden={!accessibilityLabel}
      style={[StyleSheet.absoluteFill, { backgroundColor: color, opacity }]}
    >
      <Pressable
        onPress={onPress}
        accessible={Boolean(accessibilityLabel)}
        tabIndex={accessibilityLabel ? 0 : -1}
        accessibilityRole={accessibilityLabel ? "button" : undefined}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}
