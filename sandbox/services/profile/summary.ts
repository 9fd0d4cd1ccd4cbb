import { content } from "../../content";
import type { ServiceModule } from "../../server/service";
import { authenticatedRoutes } from "./profileRoutes";

/** Number of stories and episodes that each test user has already opened when the sandbox starts. */
const initialCounts = { stories: 214, episodes: 37 };

/** Endpoint that returns how many stories and episodes a user has opened. */
export const summaryModule: ServiceModule = {
  createRoutes: (state) =>
    authenticatedRoutes(state, false, {
      "GET /api/total-summary": (_, user) => {
        const { stories, episodes } = content.testUsers.some(({ email }) => email === user.email)
          ? initialCounts
          : { stories: 0, episodes: 0 };
        return {
          data: {
            total_story_viewed: stories + state.library.read.get(user).length,
            total_podcast_watched: episodes + state.podcastListening.get(user).history.size,
          },
        };
      },
    }),
  scenarios: [{ name: "Monthly subscription prompt", accountType: "free", storage: { lastTriggerDate: "" } }],
};
