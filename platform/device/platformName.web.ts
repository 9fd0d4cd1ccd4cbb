import { runtimeSettings } from "../network/runtimeSettings";
import type { PlatformName } from "./platformName";

const isApple = runtimeSettings.PLATFORM === "ios" || runtimeSettings.PLATFORM === "ipad";

/** The phone platform that the app behaves like in the browser. */
export const platformName = (isApple ? "ios" : "android") satisfies PlatformName;
