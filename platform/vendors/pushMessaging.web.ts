import { fromOutside } from "../links/fromOutside.web";
import { connectivity } from "../network/connectivity";
import { pageSettings } from "../network/pageSettings";
import type { PushMessage, PushMessaging } from "./pushMessaging";

const address = pageSettings.MESSAGING_BASE_URL ?? process.env.EXPO_PUBLIC_MESSAGING_BASE_URL;

let token: string | null = null;

async function ask<Answer>(path: string, method = "GET"): Promise<Answer | null> {
  if (!address) return null;
  const answer = await fetch(address + path, { method, credentials: "omit" }).catch(() => null);
  return answer?.ok ? ((await answer.json()) as Answer) : null;
}

const isMessage = (value: unknown): value is PushMessage =>
  typeof value === "object" && value !== null && "data" in value && "notification" in value;

/** A browser is reached through the stand-in for the messaging service, which says when something waits there. */
export const pushMessaging = {
  async askPermission() {
    token ??= (await ask<{ token: string | null }>("/tokens", "POST"))?.token ?? null;
    return token !== null;
  },
  getToken: async () => token,
  subscribe(arrived) {
    const fetchWaiting = async () => {
      const messages = token && connectivity.isOnline() && (await ask<PushMessage[]>(`/messages/${token}`));
      for (const message of messages || []) arrived(message);
    };
    window.addEventListener("messagewaiting", fetchWaiting);
    const unsubscribe = connectivity.subscribe(fetchWaiting);
    return () => {
      window.removeEventListener("messagewaiting", fetchWaiting);
      unsubscribe();
    };
  },
  subscribeToTaps: (tapped) => fromOutside("message", (value) => isMessage(value) && tapped(value)),
} satisfies PushMessaging;
