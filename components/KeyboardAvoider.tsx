import type { PropsWithChildren } from "react";
import { KeyboardAvoidingView, StyleSheet, type ViewStyle } from "react-native";

import { platformName } from "../platform/device/platformName";

interface KeyboardAvoiderProps extends PropsWithChildren {
  style?: ViewStyle;
}

/**
 * Keeps its content above the keyboard on Android. On iOS, scroll views do this with
 * `automaticallyAdjustKeyboardInsets`. Must be a direct child of `ContainerView`, because `KeyboardAvoidingView`
 * assumes that its offset in the parent is its offset on the screen.
 */
export const KeyboardAvoider = ({ style, children }: KeyboardAvoiderProps) => (
  <KeyboardAvoidingView behavior="padding" enabled={platformName === "android"} style={[styles.page, style]}>
    {children}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
