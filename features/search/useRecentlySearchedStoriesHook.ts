import { useEffect, useEffectEvent, useState } from "react";

import type { CmsStory } from "../../data/records/story";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { useFocused } from "../../data/store/useFocused";
import { createSerialQueue } from "../../data/utilities/createSerialQueue";

/** A story as the search that found it told it: the index and the content service agree in this much. */
export type RecentStory = Pick<CmsStory, "id" | "slug" | "headline" | "alternative">;
type RecentStories = readonly RecentStory[];

const isSame = (one: RecentStory, other: RecentStory) =>
  one.slug && other.slug ? one.slug === other.slug : one.id === other.id;

async function loadRecentStories(): Promise<RecentStories> {
  const stored: unknown = JSON.parse((await deviceStorage.getItem("recentStories")) ?? "[]");
  return Array.isArray(stored) ? stored : [];
}

/** So that no change undoes another. */
const enqueue = createSerialQueue();

const updateRecentStories = (edit: (recent: RecentStories) => RecentStories) =>
  enqueue(async () => {
    const recent = await loadRecentStories().catch((): RecentStories => []);
    const next = edit(recent);
    if (next !== recent) await deviceStorage.setItem("recentStories", JSON.stringify(next));
    return next;
  });

/** The stories that the reader opened from a search, the newest first. */
export function useRecentlySearchedStoriesHook() {
  const [recentStories, setRecentStories] = useState<RecentStories>([]);
  const isFocused = useFocused();

  // What can't be read or written leaves the list as it is shown.
  const show = (recent: Promise<RecentStories>) => void recent.then(setRecentStories).catch(() => undefined);
  const getRecentlySavedStories = () => show(enqueue(loadRecentStories));

  // Another search may have added to it, and another reader has a list of their own.
  const load = useEffectEvent(getRecentlySavedStories);
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused]);

  return {
    recentStories,
    getRecentlySavedStories,
    onSaveRecentStory: (story: RecentStory) =>
      show(updateRecentStories((recent) => (recent.some((each) => isSame(each, story)) ? recent : [story, ...recent]))),
    onClearSelectedRecentStory: (story: RecentStory) =>
      show(updateRecentStories((recent) => recent.filter((each) => !isSame(each, story)))),
    onClearAllRecentStories: () => show(updateRecentStories(() => [])),
  };
}

/** The same list, for callers outside the app that know it under this name. */
export const useOfflineStoriesHook = useRecentlySearchedStoriesHook;
