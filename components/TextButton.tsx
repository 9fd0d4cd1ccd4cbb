import type { AccessibilityRole } from "react-native";

import { useSpacing } from "../theme/useSpacing";
import { PressableOpacity } from "./PressableOpacity";
import { Text } from "./text/Text";

interface TextButtonProps {
  value: string;
  onPress?: () => void;
  disabled?: boolean;
  accessibilityRole?: AccessibilityRole;
}

/** Button without a background, for secondary actions. */
export function TextButton({ value, onPress, disabled = false, accessibilityRole }: TextButtonProps) {
  const { minTouchSize, space } = useSpacing();
  return (
    <PressableOpacity
      accessibilityLabel={value}
      accessibilityRole={accessibilityRole ?? "button"}
      disabled={disabled}
      onPress={onPress}
      style={{ minHeight: minTouchSize, paddingHorizontal: space.sm, justifyContent: "center" }}
    >
      <Text variant="medium.text" tone={disabled ? "quiet" : "accent"} style={{ textAlign: "center" }}>
        {value}
      </Text>
    </PressableOpacity>
  );
}
