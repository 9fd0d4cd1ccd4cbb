import type { Service } from "../server/service";

/** Frames in which a browser runs what stories embed, apart from the app and from every service. */
export const embedFrames: Service = {
  name: "embedFrames",
  settings: (origin) => ({
    EMBED_FRAMES_BASE_URL: origin,
  }),
  open: () => ({}),
};
