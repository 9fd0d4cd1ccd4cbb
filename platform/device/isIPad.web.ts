import { runtimeSettings } from "../network/runtimeSettings";
import type * as native from "./isIPad";

export const isIPad = (runtimeSettings.PLATFORM === "ipad") satisfies typeof native.isIPad;
