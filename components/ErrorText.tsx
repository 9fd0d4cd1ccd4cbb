import type { StyleProp, TextStyle } from "react-native";

import { useTheme } from "../theme/useTheme";
import { Text } from "./text/Text";
import { useAnnounceAlert } from "./useAnnounceAlert";

interface ErrorTextProps {
  message?: string | null;
  /** Shown before the message, but not read out. */
  prefix?: string;
  /** "assertive" interrupts screen readers to announce the message, "polite" lets them finish first. */
  liveRegion?: "assertive" | "polite" | "none";
  /** Text style. Its colour is ignored, because errors are always red. */
  style?: StyleProp<TextStyle>;
  id?: string;
}

export function ErrorText({ message, prefix, liveRegion = "assertive", style, id }: ErrorTextProps) {
  const { colors } = useTheme();
  useAnnounceAlert({ error: liveRegion === "none" ? undefined : message });
  if (!message) return null;
  return (
    <Text
      id={id}
      accessible
      accessibilityRole={liveRegion === "none" ? undefined : "alert"}
      accessibilityLiveRegion={liveRegion}
      accessibilityLabel={`Error: ${message}`}
      style={[style, { color: colors.red }]}
    >
      {prefix}
      {message}
    </Text>
  );
}
