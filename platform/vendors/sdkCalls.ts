/** What the app asks of a vendor's kit: an interface that names each operation with what it takes. */
export type CallSdk<Operations extends Record<keyof Operations, readonly unknown[]>> = <Name extends keyof Operations>(
  operation: Name,
  ...given: Operations[Name]
) => void;

export interface SdkCall {
  operation: PropertyKey;
  given: readonly unknown[];
}

export interface SdkOptions {
  name: string;
  /** The last calls, the newest at the end. */
  calls: SdkCall[];
  /** Of the service's stand-in, which browsers tell. */
  url: string | undefined;
}

const MAX_CALLS = 200;

export function recordCall(calls: SdkCall[], call: SdkCall) {
  calls.push(call);
  if (calls.length > MAX_CALLS) calls.shift();
}
