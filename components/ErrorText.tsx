import type { StyleProp, TextStyle } from "react-native";

import { useTheme } from "../theme/useTheme";
import { Text } from "./text/Text";
import { useAnnounceAlert } from "./useAnnounceAlert";

interface ErrorTextProps {
  message?: string | null;
  /** Waits until the screen reader has finished its sentence. */
  isPolite?: boolean;
  /** Everything but the colour. */
  style?: StyleProp<TextStyle>;
}

/** What went wrong. Screen readers say it as it appears. */
export function ErrorText({ message, isPolite = false, style }: ErrorTextProps) {
  const { colors } = useTheme();
  useAnnounceAlert({ error: message });
  if (!message) return null;
  return (
    <Text
      accessible
      accessibilityRole="alert"
      accessibilityLiveRegion={isPolite ? "polite" : "assertive"}
      accessibilityLabel={`Error: ${message}`}
      style={[style, { color: colors.red }]}
    >
      {message}
    </Text>
  );
}
