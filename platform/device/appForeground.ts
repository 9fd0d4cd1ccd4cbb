import { AppState } from "react-native";

/** Calls the listener whenever the app returns to the foreground. Returns an unsubscribe function. */
export function subscribeToForeground(listener: () => void) {
  const subscription = AppState.addEventListener("change", (state) => state === "active" && listener());
  return () => subscription.remove();
}

/**
 * Waits for the delay, or until the app returns to the foreground. Timers are suspended in the background, so the delay
 * alone could take much longer.
 */
export const waitForDelayOrForeground = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    const finish = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const unsubscribe = subscribeToForeground(finish);
    const timer = setTimeout(finish, milliseconds);
  });
