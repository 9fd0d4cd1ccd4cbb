import { content } from "../../content";
import type { ServiceModule } from "../../server/service";
import { authenticatedRoutes } from "./profileRoutes";

/** What the seeded readers had read and heard before this run. */
const initialCounts = { stories: 214, episodes: 37 };

/** How much a reader has read and heard. */
export const summary: ServiceModule = {
  createRoutes: (state) =>
    authenticatedRoutes(state, false, {
      "GET /api/total-summary": (_, reader) => {
        const { stories, episodes } = content.readers.some(({ email }) => email === reader.email)
          ? initialCounts
          : { stories: 0, episodes: 0 };
        return {
          data: {
            total_story_viewed: stories + state.library.read.get(reader).length,
            total_podcast_watched: episodes + state.listening.get(reader).history.size,
          },
        };
      },
    }),
  situations: [{ name: "Monthly subscription prompt", reader: "free", storage: { lastTriggerDate: "" } }],
};
