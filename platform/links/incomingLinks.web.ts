import type { IncomingLinks } from "./incomingLinks";

/** A page always has an address, so only what its query names as `link` counts as one that opened the app. */
const first = new URLSearchParams(window.location.search).get("link");

export const incomingLinks = {
  getInitialUrl: async () => first,
  /** Whoever shows the app in a frame may send it { link }. */
  subscribe(listener) {
    const receive = ({ data, origin }: MessageEvent) => {
      if (origin === window.location.origin && typeof data?.link === "string") listener(data.link);
    };
    window.addEventListener("message", receive);
    return () => window.removeEventListener("message", receive);
  },
} satisfies IncomingLinks;
