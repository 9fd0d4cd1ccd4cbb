import type { ViewProps } from "react-native";

export interface AdjustableOptions {
  /** What the screen reader calls it. */
  label: string;
  hint?: string;
  /** Where it stands, in words and among the steps there are. */
  valueText: string;
  value: number;
  maxValue: number;
  /** Up or down by so many steps; endlessly many lead to its end. */
  onStep: (steps: number) => void;
}

/** For a view that goes up and down in steps: with a swipe of the screen reader, or by the keys of a browser. */
export const getAdjustableProps = ({ label, hint, valueText, onStep }: AdjustableOptions): ViewProps => ({
  accessible: true,
  accessibilityRole: "adjustable",
  accessibilityLabel: label,
  accessibilityHint: hint,
  accessibilityValue: { text: valueText },
  accessibilityActions: [{ name: "increment" }, { name: "decrement" }],
  onAccessibilityAction: ({ nativeEvent }) => onStep(nativeEvent.actionName === "increment" ? 1 : -1),
});
