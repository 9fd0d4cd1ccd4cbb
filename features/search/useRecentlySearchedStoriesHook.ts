import { useEffect, useEffectEvent, useState } from "react";

import type { CmsStory } from "../../data/records/story";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { useFocused } from "../../data/store/useFocused";
import { createSerialQueue } from "../../data/utilities/createSerialQueue";

/** The fields that stories from the search index and from the content service have in common. */
export type RecentStory = Pick<CmsStory, "id" | "slug" | "headline" | "alternative">;
type RecentStories = readonly RecentStory[];

const isSameStory = (one: RecentStory, other: RecentStory) =>
  one.slug && other.slug ? one.slug === other.slug : one.id === other.id;

async function loadRecentStories(): Promise<RecentStories> {
  const savedStories: unknown = JSON.parse((await deviceStorage.getItem("recentStories")) ?? "[]");
  return Array.isArray(savedStories) ? savedStories : [];
}

/** Runs changes one after the other, so that none is lost. */
const enqueue = createSerialQueue();

const updateRecentStories = (changeStories: (recent: RecentStories) => RecentStories) =>
  enqueue(async () => {
    const recent = await loadRecentStories().catch((): RecentStories => []);
    const updatedStories = changeStories(recent);
    if (updatedStories !== recent) await deviceStorage.setItem("recentStories", JSON.stringify(updatedStories));
    return updatedStories;
  });

/** Returns the stories that the user has opened from search results, latest first. */
export function useRecentlySearchedStoriesHook() {
  const [recentStories, setRecentStories] = useState<RecentStories>([]);
  const isFocused = useFocused();

  // Storage errors don't change the visible list.
  const showWhenLoaded = (recent: Promise<RecentStories>) => void recent.then(setRecentStories).catch(() => undefined);
  const getRecentlySavedStories = () => showWhenLoaded(enqueue(loadRecentStories));

  // Reload when focused: another search screen or another user may have changed the list.
  const reloadStories = useEffectEvent(getRecentlySavedStories);
  useEffect(() => {
    if (isFocused) reloadStories();
  }, [isFocused]);

  return {
    recentStories,
    getRecentlySavedStories,
    onSaveRecentStory: (story: RecentStory) =>
      showWhenLoaded(
        updateRecentStories((recent) =>
          recent.some((savedStory) => isSameStory(savedStory, story)) ? recent : [story, ...recent],
        ),
      ),
    onClearSelectedRecentStory: (story: RecentStory) =>
      showWhenLoaded(updateRecentStories((recent) => recent.filter((savedStory) => !isSameStory(savedStory, story)))),
    onClearAllRecentStories: () => showWhenLoaded(updateRecentStories(() => [])),
  };
}

/** For callers outside the app: the same hook under another name. */
export const useOfflineStoriesHook = useRecentlySearchedStoriesHook;
