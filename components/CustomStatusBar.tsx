import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { SystemBars } from "../platform/screen/SystemBars";
import { isDarkTheme, useTheme } from "../theme/useTheme";

interface CustomStatusBarProps {
  backgroundColor?: string;
  /** The palette that its signs are to be seen on. */
  theme?: string;
}

export function CustomStatusBar({ backgroundColor, theme }: CustomStatusBarProps) {
  const { colors, theme: current } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ height: top, backgroundColor: backgroundColor ?? colors.white }}>
      <SystemBars isDark={isDarkTheme(theme ?? current)} accent={colors.ACCENT.accent11} />
    </View>
  );
}
