import { BackHandler } from "react-native";

export interface AppBackHandler {
  /**
   * Adds a handler for the back button. The newest handler runs first, then older ones until one returns true. Returns
   * an unsubscribe function.
   */
  add(handler: () => boolean): () => void;
  /** Call this after opening something that the back button should close. Only browsers need it. */
  addHistoryEntry(): void;
  /** Closes the app. */
  exit(): void;
}

/** React Native's `BackHandler` with additions, so that the back button also works in browsers. */
export const backHandler: AppBackHandler = {
  add(handler) {
    const { remove } = BackHandler.addEventListener("hardwareBackPress", handler);
    return remove;
  },
  addHistoryEntry: () => undefined,
  exit: BackHandler.exitApp,
};
