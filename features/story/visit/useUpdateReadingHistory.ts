import { useEffect, useEffectEvent, useRef } from "react";

import { useStoryReadHook } from "../../../data/hooksIndex";
import type { CmsStory } from "../../../data/records/story";
import { useUserStatus } from "../../../data/session/useUserStatus";
import { useOnline } from "../../../data/state/useOnline";
import { useFocused } from "../../../data/store/useFocused";

interface ReadingHistoryOptions {
  story: Partial<CmsStory>;
  isPublicStory: boolean;
  /** True if the whole story has loaded and no request for it is pending. */
  isComplete: boolean;
}

/** Adds the story to the reading history. Adds it again if the story is updated or the user logs in. */
export function useUpdateReadingHistory({ story, isPublicStory, isComplete }: ReadingHistoryOptions) {
  const { onUpdateStoryRead } = useStoryReadHook({ isPublicStory });
  const isFocused = useFocused();
  const isOnline = useOnline();
  const { isSignedIn } = useUserStatus();
  const lastHistoryUpdate = useRef<{ story: Partial<CmsStory>; isSignedIn: boolean }>(undefined);

  const updateHistory = useEffectEvent(() => {
    const previousUpdate = lastHistoryUpdate.current;
    if (!story.id || (previousUpdate?.story === story && previousUpdate.isSignedIn === isSignedIn)) return;
    lastHistoryUpdate.current = { story, isSignedIn };
    void onUpdateStoryRead({ story: { ...story, id: story.id } });
  });
  const shouldUpdate = isFocused && isOnline && isComplete;
  useEffect(() => {
    if (shouldUpdate) updateHistory();
  }, [shouldUpdate, story, isSignedIn]);
}
