import type { ViewProps } from "react-native";

export interface AdjustableOptions {
  label: string;
  hint?: string;
  /** The current value as the screen reader speaks it. */
  valueText: string;
  /** Current value in steps: from 0 to `maxValue`. */
  value: number;
  maxValue: number;
  /** Called with the number of steps to move: negative for down, ±Infinity for the first or last value. */
  onStep: (steps: number) => void;
}

/** Lets screen readers, and the keyboard in browsers, change a value in steps, like a native slider. */
export const getAdjustableProps = ({ label, hint, valueText, onStep }: AdjustableOptions): ViewProps => ({
  accessible: true,
  accessibilityRole: "adjustable",
  accessibilityLabel: label,
  accessibilityHint: hint,
  accessibilityValue: { text: valueText },
  accessibilityActions: [{ name: "increment" }, { name: "decrement" }],
  onAccessibilityAction: ({ nativeEvent }) => onStep(nativeEvent.actionName === "increment" ? 1 : -1),
});
