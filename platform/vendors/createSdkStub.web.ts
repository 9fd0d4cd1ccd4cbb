import { connectivity } from "../network/connectivity";
import type { createSdkStub as native } from "./createSdkStub";
import { recordCall, type CallSdk, type SdkOptions } from "./sdkCalls";

/** Milliseconds in which calls gather: a screen that opens makes many, and comes first. */
const BATCH_DELAY_MS = 100;

/** Tells the service's stand-in. Calls made offline wait for the next call, or for the connection. */
export const createSdkStub = (<Operations extends Record<keyof Operations, readonly unknown[]>>({
  name,
  calls,
  url,
}: SdkOptions): CallSdk<Operations> => {
  Object.assign(globalThis, { [`${name}Calls`]: calls }); // for whoever looks on from outside the app
  let unsent: readonly string[] = [];
  let isSending = false;

  async function send() {
    if (isSending || !unsent.length) return;
    isSending = true;
    await new Promise((resolve) => setTimeout(resolve, BATCH_DELAY_MS));
    const sent = unsent;
    const isDelivered = await fetch(`${url}/calls`, {
      method: "POST",
      body: `[${sent.join()}]`,
      credentials: "omit",
    }).then(
      ({ ok }) => ok,
      () => false,
    );
    isSending = false;
    if (!isDelivered) return;
    unsent = unsent.slice(sent.length);
    void send();
  }

  if (url) connectivity.subscribe(send);

  return (operation, ...given) => {
    const call = { operation, given };
    recordCall(calls, call);
    if (!url) return;
    unsent = [...unsent, JSON.stringify(call)];
    void send();
  };
}) satisfies typeof native;
