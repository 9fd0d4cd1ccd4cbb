import { Platform } from "react-native";

export type PlatformName = "android" | "ios";

/**
 * Use this instead of `Platform.OS` for all differences between Android and iOS. In browsers, `Platform.OS` is "web".
 * There, `platformName.web.ts` reads from a setting whether the app should behave as on Android or iOS.
 */
export const platformName: PlatformName = Platform.OS === "ios" ? "ios" : "android";
