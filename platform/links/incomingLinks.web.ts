import type { IncomingLinks } from "./incomingLinks";

/** The page's own URL doesn't count as a link to the app, only the `link` parameter in its query. */
const initialUrl = new URLSearchParams(window.location.search).get("link");

export const incomingLinks = {
  getInitialUrl: async () => initialUrl,
  /** The page that embeds the app can send it a `{ link }` message. */
  subscribe(listener) {
    const handleMessage = ({ data, origin }: MessageEvent) => {
      if (origin === window.location.origin && typeof data?.link === "string") listener(data.link);
    };
    window.addEventListener("message", handleMessage);
    return () => window.removeEventListener("message", handleMessage);
  },
} satisfies IncomingLinks;
