/** Calls an operation of a vendor SDK. `Operations` maps the name of each operation to its parameters. */
export type CallSdk<Operations extends Record<keyof Operations, readonly unknown[]>> = <Name extends keyof Operations>(
  operation: Name,
  ...args: Operations[Name]
) => void;

export interface SdkCall {
  operation: PropertyKey;
  /** Arguments of the call. */
  given: readonly unknown[];
}

export interface SdkOptions {
  name: string;
  /** The latest calls, oldest first. */
  calls: SdkCall[];
  /** URL of the sandbox service to which browsers send the calls. */
  url: string | undefined;
}

const MAX_RECORDED_CALLS = 200;

export function recordCall(calls: SdkCall[], call: SdkCall) {
  calls.push(call);
  if (calls.length > MAX_RECORDED_CALLS) calls.shift();
}
