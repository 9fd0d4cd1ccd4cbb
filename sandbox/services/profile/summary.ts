import type { Part } from "../../server/service";
import type { World } from "../../world";
import { forReaders } from "./answers";

/** How much a reader has read and heard. */
export const summary: Part = {
  open: (world: World) =>
    forReaders(world, false, {
      "GET /api/total-summary": () => ({ data: { total_story_viewed: 214, total_podcast_watched: 37 } }),
    }),
};
