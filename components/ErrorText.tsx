import type { StyleProp, TextStyle } from "react-native";

import { useTheme } from "../theme/useTheme";
import { Text } from "./text/Text";
import { useAnnounceAlert } from "./useAnnounceAlert";

interface ErrorTextProps {
  message?: string | null;
  /** Stands before it, and isn't read out. */
  prefix?: string;
  /** Whether the screen reader says it as it appears, and whether it breaks off its sentence for it. */
  liveRegion?: "assertive" | "polite" | "none";
  /** Everything but the colour. */
  style?: StyleProp<TextStyle>;
  id?: string;
}

/** What went wrong. */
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
