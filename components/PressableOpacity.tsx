import type { Ref } from "react";
import { Pressable, StyleSheet, type PressableProps, type StyleProp, type View, type ViewStyle } from "react-native";

import { spaceKeyProps } from "../platform/accessibility/keyboardProps";
import { getTextLanguageProps } from "./text/getTextLanguageProps";

/**
 * Pressable whose content becomes paler while pressed. With `accessible={false}`, screen readers and keyboards focus
 * its children instead.
 */
export function PressableOpacity({
  style,
  accessible = true,
  ...props
}: Omit<PressableProps, "style"> & { style?: StyleProp<ViewStyle>; ref?: Ref<View> }) {
  return (
    <Pressable
      accessible={accessible}
      {...spaceKeyProps}
      {...(accessible
        ? { accessibilityRole: "button", ...getTextLanguageProps(props["aria-label"] ?? props.accessibilityLabel) }
        : { tabIndex: -1 })}
      {...props}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.55 } });
