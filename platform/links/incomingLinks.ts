import { Linking } from "react-native";

/** Links that a person taps outside the app and that open it. */
export interface IncomingLinks {
  /** The one that started the app, if one did. */
  first(): Promise<string | null>;
  /** Calls back for each that arrives while the app runs. Returns how to stop that. */
  subscribe(arrived: (url: string) => void): () => void;
}

export const incomingLinks: IncomingLinks = {
  first: () => Linking.getInitialURL(),
  subscribe(arrived) {
    const subscription = Linking.addEventListener("url", ({ url }) => arrived(url));
    return () => subscription.remove();
  },
};
