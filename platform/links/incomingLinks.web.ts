import type { IncomingLinks } from "./incomingLinks";

/**
 * The `link` parameter in the URL of the page. At launch, the app opens this link, as if the user had tapped it on a
 * phone.
 */
const linkParameter = new URLSearchParams(window.location.search).get("link");

export const incomingLinks = {
  getInitialUrl: async () => linkParameter,
  /** Receives links as `{ link }` messages from the page that embeds the app. */
  subscribe(listener) {
    const handleMessage = ({ data, origin }: MessageEvent) => {
      if (origin === window.location.origin && typeof data?.link === "string") listener(data.link);
    };
    window.addEventListener("message", handleMessage);
    return () => window.removeEventListener("message", handleMessage);
  },
} satisfies IncomingLinks;
