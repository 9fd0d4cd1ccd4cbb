import type { Service } from "../server/service";

/** The video platform: its player, and its lists of videos. */
export const videoPlatform: Service = {
  name: "videoPlatform",
  settings: (origin) => ({
    VIDEO_PLATFORM_BASE_URL: origin,
    VIDEO_PLAYER_BASE_URL: origin,
    discordVideoUrl: `${origin}/embed/community-help`,
  }),
  open: () => ({}),
};
