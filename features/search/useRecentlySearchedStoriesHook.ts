import { useEffect, useEffectEvent, useState } from "react";

import type { CmsStory } from "../../data/records/story";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { useFocused } from "../../data/store/useFocused";
import { oneByOne } from "../../data/utilities/oneByOne";

/** A story as the search that found it told it: the index and the content service agree in this much. */
export type RecentStory = Pick<CmsStory, "id" | "slug" | "headline" | "alternative">;
type Recent = readonly RecentStory[];

const isSame = (one: RecentStory, other: RecentStory) =>
  one.slug && other.slug ? one.slug === other.slug : one.id === other.id;

async function read(): Promise<Recent> {
  const stored: unknown = JSON.parse((await deviceStorage.getItem("recentStories")) ?? "[]");
  return Array.isArray(stored) ? stored : [];
}

/** So that no change undoes another. */
const inTurn = oneByOne();

const change = (edit: (recent: Recent) => Recent) =>
  inTurn(async () => {
    const recent = await read().catch((): Recent => []);
    const next = edit(recent);
    if (next !== recent) await deviceStorage.setItem("recentStories", JSON.stringify(next));
    return next;
  });

/** The stories that the reader opened from a search, the newest first. */
export function useRecentlySearchedStoriesHook() {
  const [recentStories, setRecentStories] = useState<Recent>([]);
  const isFocused = useFocused();

  // What can't be read or written leaves the list as it is shown.
  const show = (recent: Promise<Recent>) => void recent.then(setRecentStories).catch(() => undefined);
  const getRecentlySavedStories = () => show(inTurn(read));

  // Another search may have added to it, and another reader has a list of their own.
  const load = useEffectEvent(getRecentlySavedStories);
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused]);

  return {
    recentStories,
    getRecentlySavedStories,
    onSaveRecentStory: (story: RecentStory) =>
      show(change((recent) => (recent.some((each) => isSame(each, story)) ? recent : [story, ...recent]))),
    onClearSelectedRecentStory: (story: RecentStory) =>
      show(change((recent) => recent.filter((each) => !isSame(each, story)))),
    onClearAllRecentStories: () => show(change(() => [])),
  };
}

/** The same list, for callers outside the app that know it under this name. */
export const useOfflineStoriesHook = useRecentlySearchedStoriesHook;
