import { content } from "../../content";
import type { Part } from "../../server/service";
import { forReaders } from "./answers";

/** What the seeded readers had read and heard before this run. */
const before = { stories: 214, episodes: 37 };

/** How much a reader has read and heard. */
export const summary: Part = {
  open: (world) =>
    forReaders(world, false, {
      "GET /api/total-summary": (_, reader) => {
        const { stories, episodes } = content.readers.some(({ email }) => email === reader.email)
          ? before
          : { stories: 0, episodes: 0 };
        return {
          data: {
            total_story_viewed: stories + world.library.read.of(reader).length,
            total_podcast_watched: episodes + world.listening.of(reader).heard.size,
          },
        };
      },
    }),
  situations: [{ name: "Monthly subscription prompt", reader: "free", storage: { lastTriggerDate: "" } }],
};
