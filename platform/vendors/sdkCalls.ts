/** Calls an operation of a vendor SDK. `Operations` maps the name of each operation to its parameters. */
export type CallSdk<Operations extends Record<keyof Operations, readonly unknown[]>> = <Name extends keyof Operations>(
  operation: Name,
  ...args: Operations[Name]
) => void;

/** A call that the app has made to a vendor SDK. */
export interface SdkCall {
  operation: PropertyKey;
  args: readonly unknown[];
}

/** Options of `createSdkStub`, which replaces a vendor SDK that isn't installed. */
export interface SdkStubOptions {
  /** Name of the SDK. */
  name: string;
  /** `createSdkStub` adds each call to this array, so that tests can check them. */
  calls: SdkCall[];
  /**
   * URL to which browsers send the calls. It belongs to the sandbox, the development server that imitates external
   * services and shows what the app sends to them.
   */
  url: string | undefined;
}

const MAX_RECORDED_CALLS = 200;

export function recordCall(calls: SdkCall[], call: SdkCall) {
  calls.push(call);
  if (calls.length > MAX_RECORDED_CALLS) calls.shift();
}
