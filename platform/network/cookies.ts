import { Networking } from "react-native";

declare module "react-native" {
  const Networking: { clearCookies(done: (isCleared: boolean) => void): void };
}

/** Those that web pages inside the app have left. */
export const clearCookies = () => new Promise<void>((resolve) => Networking.clearCookies(() => resolve()));
