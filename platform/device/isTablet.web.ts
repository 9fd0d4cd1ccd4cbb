import { runtimeSettings } from "../network/runtimeSettings";
import type * as native from "./isTablet";

export const isTablet = (runtimeSettings.PLATFORM === "ipad") satisfies typeof native.isTablet;
