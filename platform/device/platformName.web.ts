import { runtimeSettings } from "../network/runtimeSettings";
import type { PlatformName } from "./platformName";

const isApple = runtimeSettings.PLATFORM === "ios" || runtimeSettings.PLATFORM === "ipad";

/** Platform of the device that the browser imitates. */
export const platformName = (isApple ? "ios" : "android") satisfies PlatformName;
