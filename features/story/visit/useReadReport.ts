import { useEffect, useEffectEvent, useRef } from "react";

import { useStoryReadHook } from "../../../data/hooksIndex";
import type { CmsStory } from "../../../data/records/story";
import { useReader } from "../../../data/session/useReader";
import { useOnline } from "../../../data/state/useOnline";
import { useFocused } from "../../../data/store/useFocused";

interface ReadStory {
  story: Partial<CmsStory>;
  isPublicStory: boolean;
  /** The whole record is there, and none is on its way. */
  isComplete: boolean;
}

/**
 * Puts the story on top of what the reader read lately: once, and again when it has changed before their eyes. Of guests
 * nobody keeps a list; who logs in meanwhile gets the story on theirs.
 */
export function useReadReport({ story, isPublicStory, isComplete }: ReadStory) {
  const { onUpdateStoryRead } = useStoryReadHook({ isPublicStory });
  const isFocused = useFocused();
  const isOnline = useOnline();
  const { isSignedIn } = useReader();
  const reported = useRef<Partial<CmsStory>>(undefined);

  const report = useEffectEvent(() => {
    if (!story.id || reported.current === story) return;
    reported.current = story;
    void onUpdateStoryRead({ story: { ...story, id: story.id } });
  });
  const isRead = isSignedIn && isFocused && isOnline && isComplete;
  useEffect(() => {
    if (isRead) report();
  }, [isRead, story]);
}
