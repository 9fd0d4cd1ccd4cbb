import { pageSettings } from "../network/pageSettings";
import type { PlatformName } from "./platformName";

/** A browser can show either phone's side. */
export const platformName = (pageSettings.PLATFORM === "ios" ? "ios" : "android") satisfies PlatformName;
