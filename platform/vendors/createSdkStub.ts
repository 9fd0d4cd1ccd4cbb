import { recordCall, type CallSdk, type SdkStubOptions } from "./sdkCalls";

/** Replaces a vendor SDK until it is installed, which requires an account. Only records the calls in memory. */
export const createSdkStub =
  <Operations extends Record<keyof Operations, readonly unknown[]>>({
    name,
    calls,
  }: SdkStubOptions): CallSdk<Operations> =>
  (operation, ...args) => {
    if (!calls.length) console.info(`The ${name} SDK isn't installed: its calls aren't sent.`);
    recordCall(calls, { operation, args });
  };
