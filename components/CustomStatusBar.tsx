import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { SystemUiColors } from "../platform/screen/SystemUiColors";
import { isDarkTheme, useTheme } from "../theme/useTheme";

interface CustomStatusBarProps {
  backgroundColor?: string;
  /** Colour palette, such as "DARK", that decides between light and dark icons. Defaults to the app's palette. */
  theme?: string;
}

export function CustomStatusBar({ backgroundColor, theme }: CustomStatusBarProps) {
  const { colors, theme: currentTheme } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ height: top, backgroundColor: backgroundColor ?? colors.white }}>
      <SystemUiColors isDark={isDarkTheme(theme ?? currentTheme)} accentColor={colors.ACCENT.accent11} />
    </View>
  );
}
