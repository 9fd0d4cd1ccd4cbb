import { Networking } from "react-native";

declare module "react-native" {
  const Networking: { clearCookies(callback: (isCleared: boolean) => void): void };
}

/** Deletes the cookies that web pages have set in the app's web views. */
export const clearCookies = () => new Promise<void>((resolve) => Networking.clearCookies(() => resolve()));
