import { Platform } from "react-native";

export type PlatformName = "android" | "ios";

/** Use this for all differences between Android and iOS, so that browsers can imitate both. */
export const platformName: PlatformName = Platform.OS === "ios" ? "ios" : "android";
