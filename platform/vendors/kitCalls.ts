/** What the app asks of a vendor's kit: an interface that names each operation with what it takes. */
export type AskKit<Operations extends Record<keyof Operations, readonly unknown[]>> = <Name extends keyof Operations>(
  operation: Name,
  ...given: Operations[Name]
) => void;

export interface KitCall {
  operation: PropertyKey;
  given: readonly unknown[];
}

export interface KitOptions {
  name: string;
  /** The last calls, the newest at the end. */
  calls: KitCall[];
  /** Of the service's stand-in, which browsers tell. */
  address: string | undefined;
}

const KEPT_CALLS = 200;

export function keepCall(calls: KitCall[], call: KitCall) {
  calls.push(call);
  if (calls.length > KEPT_CALLS) calls.shift();
}
