import { Pressable, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from "react-native";

/** For everything that reacts to a finger and has no fill of its own: it fades while it is pressed. */
export function Press({ style, ...props }: Omit<PressableProps, "style"> & { style?: StyleProp<ViewStyle> }) {
  return <Pressable accessibilityRole="button" {...props} style={({ pressed }) => [style, pressed && styles.pressed]} />;
}

const styles = StyleSheet.create({ pressed: { opacity: 0.55 } });
