import { deviceStorage } from "../../data/storage/deviceStorage";
import { incomingLinks } from "../../platform/incomingLinks";

const ACTIVE_READ = "@active_read";

async function storyBeingRead(): Promise<{ storyId?: string } | null> {
  return JSON.parse((await deviceStorage.getItem(ACTIVE_READ)) ?? "null");
}

/** Home, and above it the story that was being read, unless a link has opened the app. */
export async function firstScreens() {
  const home = { name: "Home" };
  if (await incomingLinks.first().catch(() => null)) {
    await deviceStorage.removeItem(ACTIVE_READ).catch(() => undefined);
    return { index: 0, routes: [home] };
  }
  const story = await storyBeingRead().catch(() => null);
  if (!story?.storyId) return { index: 0, routes: [home] };
  return { index: 1, routes: [home, { name: "StoryDetail", params: story }] };
}
