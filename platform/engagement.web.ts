import { connectivity } from "./connectivity";
import { engagementCalls, keepCall, type AskEngagement, type EngagementCall } from "./engagementCalls";
import { pageSettings } from "./pageSettings";

const address = pageSettings.ENGAGEMENT_BASE_URL ?? process.env.EXPO_PUBLIC_ENGAGEMENT_BASE_URL;

/** For whoever looks on from outside the app. */
Object.assign(globalThis, { engagementCalls });

let unsent: readonly EngagementCall[] = [];
let isSending = false;

/** Calls made offline wait for the next call, or for the connection. */
async function send() {
  if (isSending || !unsent.length) return;
  isSending = true;
  const sent = unsent;
  const body = JSON.stringify(sent);
  const isTaken = await fetch(`${address}/calls`, { method: "POST", body, credentials: "omit" }).then(
    ({ ok }) => ok,
    () => false,
  );
  isSending = false;
  if (!isTaken) return;
  unsent = unsent.slice(sent.length);
  void send();
}

connectivity.subscribe(send);

export const askEngagement = ((operation, ...given) => {
  const call = { operation, given };
  keepCall(call);
  if (!address) return;
  unsent = [...unsent, call];
  void send();
}) satisfies AskEngagement;
