import { useEffect, useEffectEvent, useRef } from "react";

import { useStoryReadHook } from "../../../data/hooksIndex";
import type { CmsStory } from "../../../data/records/story";
import { useUserStatus } from "../../../data/session/useUserStatus";
import { useOnline } from "../../../data/state/useOnline";
import { useFocused } from "../../../data/store/useFocused";

interface ReadStory {
  story: Partial<CmsStory>;
  isPublicStory: boolean;
  /** The whole record is there, and none is on its way. */
  isComplete: boolean;
}

/**
 * Puts the story on top of what the reader read lately: once, and again when it has changed before their eyes or they
 * have logged in meanwhile.
 */
export function useUpdateReadingHistory({ story, isPublicStory, isComplete }: ReadStory) {
  const { onUpdateStoryRead } = useStoryReadHook({ isPublicStory });
  const isFocused = useFocused();
  const isOnline = useOnline();
  const { isSignedIn } = useUserStatus();
  const reported = useRef<{ story: Partial<CmsStory>; isSignedIn: boolean }>(undefined);

  const report = useEffectEvent(() => {
    const last = reported.current;
    if (!story.id || (last?.story === story && last.isSignedIn === isSignedIn)) return;
    reported.current = { story, isSignedIn };
    void onUpdateStoryRead({ story: { ...story, id: story.id } });
  });
  const isRead = isFocused && isOnline && isComplete;
  useEffect(() => {
    if (isRead) report();
  }, [isRead, story, isSignedIn]);
}
