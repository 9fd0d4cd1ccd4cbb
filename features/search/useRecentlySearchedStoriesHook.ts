import { useEffect, useEffectEvent, useState } from "react";

import type { CmsStory } from "../../data/records/story";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { useFocused } from "../../data/store/useFocused";
import { createSerialQueue } from "../../data/utilities/createSerialQueue";

/** The fields that stories from the search index and from the content service have in common. */
export type RecentStory = Pick<CmsStory, "id" | "slug" | "headline" | "alternative">;
type RecentStories = readonly RecentStory[];

const isSame = (one: RecentStory, other: RecentStory) =>
  one.slug && other.slug ? one.slug === other.slug : one.id === other.id;

async function loadRecentStories(): Promise<RecentStories> {
  const stored: unknown = JSON.parse((await deviceStorage.getItem("recentStories")) ?? "[]");
  return Array.isArray(stored) ? stored : [];
}

/** Runs changes one after the other, so that none is lost. */
const enqueue = createSerialQueue();

const updateRecentStories = (edit: (recent: RecentStories) => RecentStories) =>
  enqueue(async () => {
    const recent = await loadRecentStories().catch((): RecentStories => []);
    const next = edit(recent);
    if (next !== recent) await deviceStorage.setItem("recentStories", JSON.stringify(next));
    return next;
  });

/** Returns the stories that the user has opened from search results, latest first. */
export function useRecentlySearchedStoriesHook() {
  const [recentStories, setRecentStories] = useState<RecentStories>([]);
  const isFocused = useFocused();

  // Storage errors don't change the visible list.
  const show = (recent: Promise<RecentStories>) => void recent.then(setRecentStories).catch(() => undefined);
  const getRecentlySavedStories = () => show(enqueue(loadRecentStories));

  // Reload when focused: another search screen or another user may have changed the list.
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

/** An alias for callers outside the app. */
export const useOfflineStoriesHook = useRecentlySearchedStoriesHook;
