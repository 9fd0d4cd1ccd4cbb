import { recordCall, type CallSdk, type SdkOptions } from "./sdkCalls";

/** Vendors' kits need the outlet's accounts. Until one is installed, its calls are kept here and go nowhere. */
export const createSdkStub =
  <Operations extends Record<keyof Operations, readonly unknown[]>>({ name, calls }: SdkOptions): CallSdk<Operations> =>
  (operation, ...given) => {
    if (!calls.length) console.info(`No ${name} kit is attached: its calls stay on this phone.`);
    recordCall(calls, { operation, given });
  };
