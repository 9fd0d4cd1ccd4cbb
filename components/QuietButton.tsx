import type { AccessibilityRole } from "react-native";

import { useRhythm } from "../theme/useRhythm";
import { Press } from "./Press";
import { Text } from "./text/Text";

interface QuietButtonProps {
  value: string;
  onClick?: () => void;
  disabled?: boolean;
  accessibilityRole?: AccessibilityRole;
}

/** For what can be done besides: words alone, under the button that stands out. */
export function QuietButton({ value, onClick, disabled = false, accessibilityRole }: QuietButtonProps) {
  const { touch, space } = useRhythm();
  return (
    <Press
      accessibilityLabel={value}
      accessibilityRole={accessibilityRole ?? "button"}
      disabled={disabled}
      onPress={onClick}
      style={{ minHeight: touch, paddingHorizontal: space.near, justifyContent: "center" }}
    >
      <Text set="medium.text" tone={disabled ? "quiet" : "accent"} style={{ textAlign: "center" }}>
        {value}
      </Text>
    </Press>
  );
}
