import type { KeyboardEvent } from "react";
import type { ViewProps } from "react-native";

import type { getAdjustableProps as native } from "./getAdjustableProps";

const stepsByKey: Readonly<Record<string, number>> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  PageUp: 5,
  PageDown: -5,
  Home: -Infinity,
  End: Infinity,
};

export const getAdjustableProps = (({ label, hint, valueText, value, maxValue, onStep }) => {
  const props = {
    role: "slider",
    tabIndex: 0,
    "aria-label": label,
    accessibilityHint: hint,
    "aria-valuemin": 0,
    "aria-valuemax": maxValue,
    "aria-valuenow": value,
    "aria-valuetext": valueText,
    onKeyDown(event: KeyboardEvent) {
      const steps = stepsByKey[event.key];
      if (!steps) return;
      event.preventDefault(); // otherwise, the page scrolls
      onStep(steps);
    },
  };
  return props as unknown as ViewProps;
}) satisfies typeof native;
