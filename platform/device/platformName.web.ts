import { runtimeSettings } from "../network/runtimeSettings";
import type { PlatformName } from "./platformName";

/** A browser can show either phone's side. */
export const platformName = (runtimeSettings.PLATFORM === "ios" ? "ios" : "android") satisfies PlatformName;
