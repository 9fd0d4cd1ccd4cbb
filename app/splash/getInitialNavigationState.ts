import { activeStory } from "../../data/storage/activeStory";
import { incomingLinks } from "../../platform/links/incomingLinks";

/** Returns a stack with Home and the story that was open last. If a link launched the app, returns only Home. */
export async function getInitialNavigationState() {
  const home = { name: "Home" };
  if (await incomingLinks.getInitialUrl().catch(() => null)) {
    await activeStory.clear().catch(() => undefined);
    return { index: 0, routes: [home] };
  }
  const story = await activeStory.get().catch(() => null);
  if (!story?.storyId) return { index: 0, routes: [home] };
  return { index: 1, routes: [home, { name: "StoryDetail", params: story }] };
}
