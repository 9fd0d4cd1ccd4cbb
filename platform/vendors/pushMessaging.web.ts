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

/** What the page's query names as `message` was tapped outside the app, and started it. */
let first = new URLSearchParams(window.location.search).get("message");

function takeFirst() {
  const written = first;
  first = null;
  try {
    return written ? (JSON.parse(written) as unknown) : null;
  } catch {
    return null;
  }
}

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
  /** Whoever shows the app in a frame may send it { tapped }. */
  subscribeToTaps(tapped) {
    const receive = ({ data, origin }: MessageEvent) => {
      if (origin === window.location.origin && isMessage(data?.tapped)) tapped(data.tapped);
    };
    window.addEventListener("message", receive);
    const started = takeFirst();
    if (isMessage(started)) tapped(started);
    return () => window.removeEventListener("message", receive);
  },
} satisfies PushMessaging;
