import { Platform } from "react-native";

export type PlatformName = "android" | "ios";

/**
 * Use this instead of `Platform.OS` for all differences between Android and iOS. In browsers, where `Platform.OS` is
 * "web", a setting decides which of the two phones the app behaves like.
 */
export const platformName: PlatformName = Platform.OS === "ios" ? "ios" : "android";
