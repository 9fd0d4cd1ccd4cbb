import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { SystemBars } from "../platform/screen/SystemBars";
import { isDarkTheme, useTheme } from "../theme/useTheme";

interface CustomStatusBarProps {
  backgroundColor?: string;
  /** Palette of the background, such as "DARK". Decides between light and dark icons. */
  theme?: string;
}

export function CustomStatusBar({ backgroundColor, theme }: CustomStatusBarProps) {
  const { colors, theme: currentTheme } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ height: top, backgroundColor: backgroundColor ?? colors.white }}>
      <SystemBars isDark={isDarkTheme(theme ?? currentTheme)} accentColor={colors.ACCENT.accent11} />
    </View>
  );
}
