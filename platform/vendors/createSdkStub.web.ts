import { connectivity } from "../network/connectivity";
import type { createSdkStub as native } from "./createSdkStub";
import { recordCall, type CallSdk, type SdkOptions } from "./sdkCalls";

/** Milliseconds for which calls are collected before they are sent together, so that they don't delay a new screen. */
const BATCH_DELAY_MS = 100;

/** Sends the calls to the sandbox. Retries failed ones with the next call, or when the connection returns. */
export const createSdkStub = (<Operations extends Record<keyof Operations, readonly unknown[]>>({
  name,
  calls,
  url,
}: SdkOptions): CallSdk<Operations> => {
  Object.assign(globalThis, { [`${name}Calls`]: calls }); // for the browser's console
  let unsent: readonly string[] = [];
  let isSending = false;

  async function send() {
    if (isSending || !unsent.length) return;
    isSending = true;
    await new Promise((resolve) => setTimeout(resolve, BATCH_DELAY_MS));
    const batch = unsent;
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
    unsent = unsent.slice(batch.length);
    void send();
  }

  if (url) connectivity.subscribe(send);

  return (operation, ...args) => {
    const call = { operation, given: args };
    recordCall(calls, call);
    if (!url) return;
    unsent = [...unsent, JSON.stringify(call)];
    void send();
  };
}) satisfies typeof native;
