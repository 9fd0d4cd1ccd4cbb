import { subscribeToHostPage } from "../links/subscribeToHostPage.web";
import { connectivity } from "../network/connectivity";
import { runtimeSettings } from "../network/runtimeSettings";
import type { PushMessage, PushMessaging } from "./pushMessaging";

const baseUrl = runtimeSettings.MESSAGING_BASE_URL ?? process.env.EXPO_PUBLIC_MESSAGING_BASE_URL;

let token: string | null = null;

async function fetchJson<Body>(path: string, method = "GET"): Promise<Body | null> {
  if (!baseUrl) return null;
  const response = await fetch(baseUrl + path, { method, credentials: "omit" }).catch(() => null);
  return response?.ok ? ((await response.json()) as Body) : null;
}

const isPushMessage = (value: unknown): value is PushMessage =>
  typeof value === "object" && value !== null && "data" in value && "notification" in value;

/**
 * Imitates push notifications in browsers. Fetches them from the sandbox, the development server that imitates external
 * services. The sandbox dispatches a `messagewaiting` event in the app's page when there is a new notification.
 */
export const pushMessaging = {
  async requestPermission() {
    token ??= (await fetchJson<{ token: string | null }>("/tokens", "POST"))?.token ?? null;
    return token !== null;
  },
  getToken: async () => token,
  subscribe(listener) {
    const deliverMessages = async () => {
      const messages = token && connectivity.isOnline() && (await fetchJson<PushMessage[]>(`/messages/${token}`));
      for (const message of messages || []) listener(message);
    };
    window.addEventListener("messagewaiting", deliverMessages);
    const unsubscribe = connectivity.subscribe(deliverMessages);
    return () => {
      window.removeEventListener("messagewaiting", deliverMessages);
      unsubscribe();
    };
  },
  subscribeToTaps: (listener) => subscribeToHostPage("message", (value) => isPushMessage(value) && listener(value)),
} satisfies PushMessaging;
