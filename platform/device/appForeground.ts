import { AppState } from "react-native";

/** Calls whenever the reader is back in the app: from another one, or from a page above it. Returns how to end that. */
export function subscribeToForeground(call: () => void) {
  const subscription = AppState.addEventListener("change", (state) => state === "active" && call());
  return () => subscription.remove();
}

/** A wait that ends early when the reader is back: timers stand still while another app is in front. */
export const delayOrForeground = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      stop();
      resolve();
    };
    const stop = subscribeToForeground(end);
    const timer = setTimeout(end, milliseconds);
  });
