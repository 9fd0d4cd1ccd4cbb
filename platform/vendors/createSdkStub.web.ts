import { connectivity } from "../network/connectivity";
import type { createSdkStub as native } from "./createSdkStub";
import { recordCall, type CallSdk, type SdkStubOptions } from "./sdkCalls";

/** Calls are collected for this time and sent together, so that they don't slow down a screen that is opening. */
const BATCH_DELAY_MS = 100;

/**
 * Replaces a vendor SDK in browsers. Sends the app's SDK calls to the sandbox, the development server that imitates
 * external services. If that fails, sends them again with the next call, or when the connection returns.
 */
export const createSdkStub = (<Operations extends Record<keyof Operations, readonly unknown[]>>({
  name,
  calls,
  url,
}: SdkStubOptions): CallSdk<Operations> => {
  Object.assign(globalThis, { [`${name}Calls`]: calls }); // for debugging in the browser's console
  let unsentCalls: readonly string[] = [];
  let isSending = false;

  async function sendUnsentCalls() {
    if (isSending || !unsentCalls.length) return;
    isSending = true;
    await new Promise((resolve) => setTimeout(resolve, BATCH_DELAY_MS));
    const batch = unsentCalls;
    const isDelivered = await fetch(`${url}/calls`, {
      method: "POST",
      body: `[${batch.join()}]`,
      credentials: "omit",
    }).then(
      ({ ok }) => ok,
      () => false,
    );
    isSending = false;
    if (!isDelivered) return;
    unsentCalls = unsentCalls.slice(batch.length);
    void sendUnsentCalls();
  }

  if (url) connectivity.subscribe(sendUnsentCalls);

  return (operation, ...args) => {
    recordCall(calls, { operation, args });
    if (!url) return;
    // The sandbox expects the arguments as `given`.
    unsentCalls = [...unsentCalls, JSON.stringify({ operation, given: args })];
    void sendUnsentCalls();
  };
}) satisfies typeof native;
