import { connectivity } from "../network/connectivity";
import { keepCall, type AskKit, type KitOptions } from "./kitCalls";
import type { vendorKit as phoneSide } from "./vendorKit";

/** Milliseconds in which calls gather: a screen that opens makes many, and comes first. */
const GATHERING = 100;

/** Tells the service's stand-in. Calls made offline wait for the next call, or for the connection. */
export const vendorKit = (<Operations extends Record<keyof Operations, readonly unknown[]>>({
  name,
  calls,
  address,
}: KitOptions): AskKit<Operations> => {
  Object.assign(globalThis, { [`${name}Calls`]: calls }); // for whoever looks on from outside the app
  let unsent: readonly string[] = [];
  let isSending = false;

  async function send() {
    if (isSending || !unsent.length) return;
    isSending = true;
    await new Promise((resolve) => setTimeout(resolve, GATHERING));
    const sent = unsent;
    const isTaken = await fetch(`${address}/calls`, {
      method: "POST",
      body: `[${sent.join()}]`,
      credentials: "omit",
    }).then(
      ({ ok }) => ok,
      () => false,
    );
    isSending = false;
    if (!isTaken) return;
    unsent = unsent.slice(sent.length);
    void send();
  }

  if (address) connectivity.subscribe(send);

  return (operation, ...given) => {
    const call = { operation, given };
    keepCall(calls, call);
    if (!address) return;
    unsent = [...unsent, JSON.stringify(call)];
    void send();
  };
}) satisfies typeof phoneSide;
