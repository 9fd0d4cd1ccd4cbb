import { Keyboard } from "react-native";

export const typing = {
  /** Returns true while the user is typing. */
  isActive: () => Keyboard.isVisible(),
  /** Calls the listener when the user may have stopped typing. Returns an unsubscribe function. */
  subscribe(listener: () => void) {
    const subscription = Keyboard.addListener("keyboardDidHide", listener);
    return () => subscription.remove();
  },
};
