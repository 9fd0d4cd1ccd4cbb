import { Platform } from "react-native";

export type PlatformName = "android" | "ios";

/** Decides every rule that differs between the two phones. */
export const platformName: PlatformName = Platform.OS === "ios" ? "ios" : "android";
