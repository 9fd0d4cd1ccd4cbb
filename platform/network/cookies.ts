import { Networking } from "react-native";

declare module "react-native" {
  const Networking: { clearCookies(callback: (isCleared: boolean) => void): void };
}

/** Deletes the cookies of web pages that were shown in the app. */
export const clearCookies = () => new Promise<void>((resolve) => Networking.clearCookies(() => resolve()));
