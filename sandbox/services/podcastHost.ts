import type { Service } from "../server/service";

/** The podcast host, which sends the sound of the episodes. */
export const podcastHost: Service = {
  name: "podcastHost",
  settings: (origin) => ({
    ACAST_BASE_URL: `${origin}/`,
    ACAST_XAPI_KEY: "sample-podcast-host-key",
  }),
  open: () => ({}),
};
