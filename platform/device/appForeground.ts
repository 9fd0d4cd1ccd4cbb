import { AppState } from "react-native";

/** Calls the listener whenever the app returns to the foreground. Returns an unsubscribe function. */
export function subscribeToForeground(listener: () => void) {
  const subscription = AppState.addEventListener("change", (state) => state === "active" && listener());
  return () => subscription.remove();
}

/** Waits, but at most until the app returns to the foreground: timers are suspended in the background. */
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
