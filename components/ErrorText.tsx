import type { StyleProp, TextStyle } from "react-native";

import { useTheme } from "../theme/useTheme";
import { Text } from "./text/Text";
import { useAnnounceAlert } from "./useAnnounceAlert";

interface ErrorTextProps {
  message?: string | null;
  /** Stands before it, and isn't read out. */
  mark?: string;
  /** Whether the screen reader says it as it appears, and whether it breaks off its sentence for it. */
  live?: "assertive" | "polite" | "none";
  /** Everything but the colour. */
  style?: StyleProp<TextStyle>;
  id?: string;
}

/** What went wrong. */
export function ErrorText({ message, mark, live = "assertive", style, id }: ErrorTextProps) {
  const { colors } = useTheme();
  useAnnounceAlert({ error: live === "none" ? undefined : message });
  if (!message) return null;
  return (
    <Text
      id={id}
      accessible
      accessibilityRole={live === "none" ? undefined : "alert"}
      accessibilityLiveRegion={live}
      accessibilityLabel={`Error: ${message}`}
      style={[style, { color: colors.red }]}
    >
      {mark}
      {message}
    </Text>
  );
}
