import type { PropsWithChildren } from "react";
import { KeyboardAvoidingView, StyleSheet, type ViewStyle } from "react-native";

import { platformName } from "../platform/device/platformName";

interface KeyboardAvoiderProps extends PropsWithChildren {
  style?: ViewStyle;
}

/**
 * Ends where Android's keyboard begins, which lies over the app; scrolling pages of iPhones make room by themselves, with
 * `automaticallyAdjustKeyboardInsets`. It stands directly in `ContainerView`: its place there is taken for that on the
 * screen.
 */
export const KeyboardAvoider = ({ style, children }: KeyboardAvoiderProps) => (
  <KeyboardAvoidingView behavior="padding" enabled={platformName === "android"} style={[styles.page, style]}>
    {children}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
