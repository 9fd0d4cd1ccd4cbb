import { page } from "./content/pages";
import type { Service } from "../server/service";

/** The video platform: its player, and its lists of videos. */
export const videoPlatform: Service = {
  name: "videoPlatform",
  settings: (origin) => ({
    VIDEO_PLATFORM_BASE_URL: origin,
    VIDEO_PLAYER_BASE_URL: origin,
    discordVideoUrl: `${origin}/embed/community-help`,
  }),
  open: () => ({
    "GET /embed/community-help": page(
      "How to find your Discord ID",
      "<p>This page plays the video platform, and this is what the video shows:</p><ol><li>Open Discord, then Settings, then Advanced.</li><li>Switch Developer Mode on.</li><li>Press your own name and choose Copy User ID.</li></ol>",
    ),
  }),
};
