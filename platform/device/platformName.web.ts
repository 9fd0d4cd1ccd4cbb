import { runtimeSettings } from "../network/runtimeSettings";
import type { PlatformName } from "./platformName";

const isApple = runtimeSettings.PLATFORM === "ios" || runtimeSettings.PLATFORM === "ipad";

/** The platform whose behaviour the app imitates in the browser. */
export const platformName = (isApple ? "ios" : "android") satisfies PlatformName;
