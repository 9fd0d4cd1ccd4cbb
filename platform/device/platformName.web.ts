import { runtimeSettings } from "../network/runtimeSettings";
import type { PlatformName } from "./platformName";

/** The phone that the browser imitates. */
export const platformName = (runtimeSettings.PLATFORM === "ios" ? "ios" : "android") satisfies PlatformName;
