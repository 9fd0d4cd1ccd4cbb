import { activeRead } from "../../data/storage/activeRead";
import { incomingLinks } from "../../platform/links/incomingLinks";

/** Home, and above it the story that was being read, unless a link has opened the app. */
export async function firstScreens() {
  const home = { name: "Home" };
  if (await incomingLinks.first().catch(() => null)) {
    await activeRead.clear().catch(() => undefined);
    return { index: 0, routes: [home] };
  }
  const story = await activeRead.get().catch(() => null);
  if (!story?.storyId) return { index: 0, routes: [home] };
  return { index: 1, routes: [home, { name: "StoryDetail", params: story }] };
}
