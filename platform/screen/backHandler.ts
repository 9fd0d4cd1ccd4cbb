import { BackHandler } from "react-native";

export interface AppBackHandler {
  /** Asks newest first, until a handler returns true: it dealt with the key. Returns how to take the handler away. */
  add(handler: () => boolean): () => void;
  /** After something opened that the key is to close. */
  arm(): void;
  /** Closes the app. */
  exit(): void;
}

export const backHandler: AppBackHandler = {
  add(handler) {
    const { remove } = BackHandler.addEventListener("hardwareBackPress", handler);
    return remove;
  },
  arm: () => undefined,
  exit: BackHandler.exitApp,
};
