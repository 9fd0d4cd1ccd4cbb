import { Linking } from "react-native";

/** Links that a person taps outside the app and that open it. */
export interface IncomingLinks {
  /** The one that started the app, if one did. */
  getInitialUrl(): Promise<string | null>;
  /** Calls back for each that arrives while the app runs. Returns how to stop that. */
  subscribe(listener: (url: string) => void): () => void;
}

export const incomingLinks: IncomingLinks = {
  getInitialUrl: () => Linking.getInitialURL(),
  subscribe(listener) {
    const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
