import type { IncomingLinks } from "./incomingLinks";

/** The link that launches the app in a browser: the `link` parameter of the page's URL. */
const initialUrl = new URLSearchParams(window.location.search).get("link");

export const incomingLinks = {
  getInitialUrl: async () => initialUrl,
  /** Receives links as `{ link }` messages from the page that embeds the app. */
  subscribe(listener) {
    const handleMessage = ({ data, origin }: MessageEvent) => {
      if (origin === window.location.origin && typeof data?.link === "string") listener(data.link);
    };
    window.addEventListener("message", handleMessage);
    return () => window.removeEventListener("message", handleMessage);
  },
} satisfies IncomingLinks;
