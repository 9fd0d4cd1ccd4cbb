import { useEffect, useEffectEvent, useState } from "react";

import type { CmsStory } from "../../data/records/story";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { useFocused } from "../../data/store/useFocused";
import { createSerialQueue } from "../../data/utilities/createSerialQueue";

/**
 * A story that the user has opened from search results. The saved stories have more fields, but these depend on the
 * search screen.
 */
export type RecentlyOpenedStory = Pick<CmsStory, "id" | "slug" | "headline" | "alternative">;
type RecentStories = readonly RecentlyOpenedStory[];

const isSameStory = (story: RecentlyOpenedStory, otherStory: RecentlyOpenedStory) =>
  story.slug && otherStory.slug ? story.slug === otherStory.slug : story.id === otherStory.id;

async function loadRecentStories(): Promise<RecentStories> {
  const storedList: unknown = JSON.parse((await deviceStorage.getItem("recentStories")) ?? "[]");
  return Array.isArray(storedList) ? storedList : [];
}

/** Loads and saves the stories one task at a time, so that changes don't overwrite each other. */
const enqueue = createSerialQueue();

const updateRecentStories = (changeStories: (stories: RecentStories) => RecentStories) =>
  enqueue(async () => {
    const stories = await loadRecentStories().catch((): RecentStories => []);
    const updatedStories = changeStories(stories);
    if (updatedStories !== stories) await deviceStorage.setItem("recentStories", JSON.stringify(updatedStories));
    return updatedStories;
  });

/** Returns the stories that the user has opened from search results, the last opened first. */
export function useRecentlySearchedStoriesHook() {
  const [recentStories, setRecentStories] = useState<RecentStories>([]);
  const isFocused = useFocused();

  // Storage errors don't change the visible list.
  const showWhenLoaded = (storiesPromise: Promise<RecentStories>) =>
    void storiesPromise.then(setRecentStories).catch(() => undefined);
  /** Loads the saved stories from the device into `recentStories`. */
  const getRecentlySavedStories = () => showWhenLoaded(enqueue(loadRecentStories));

  // Reload when the screen is focused. Another search screen may have changed the list, or another user has logged in.
  const reloadStories = useEffectEvent(getRecentlySavedStories);
  useEffect(() => {
    if (isFocused) reloadStories();
  }, [isFocused]);

  return {
    recentStories,
    getRecentlySavedStories,
    onSaveRecentStory: (story: RecentlyOpenedStory) =>
      showWhenLoaded(
        updateRecentStories((stories) =>
          stories.some((recentStory) => isSameStory(recentStory, story)) ? stories : [story, ...stories],
        ),
      ),
    onClearSelectedRecentStory: (story: RecentlyOpenedStory) =>
      showWhenLoaded(
        updateRecentStories((stories) => stories.filter((recentStory) => !isSameStory(recentStory, story))),
      ),
    onClearAllRecentStories: () => showWhenLoaded(updateRecentStories(() => [])),
  };
}

/** Second name of the hook above, for other projects that import this code. "Offline": the list is on the device. */
export const useOfflineStoriesHook = useRecentlySearchedStoriesHook;
