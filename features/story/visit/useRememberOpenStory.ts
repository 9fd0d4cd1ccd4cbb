import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

import { reportProblem } from "../../../data/reportProblem";
import { activeStory } from "../../../data/storage/activeStory";

/**
 * Saves the open story until the user leaves it. If the app is closed before that, the next launch opens the story
 * again. `giftToken` is the token of the gift link that opened the story.
 */
export function useRememberOpenStory(storyId?: string, giftToken?: string) {
  const { isFocused } = useNavigation();
  useEffect(() => {
    if (!storyId || !isFocused()) return; // the user has already opened another screen
    activeStory.set(storyId, giftToken).catch(reportProblem);
    return () => void activeStory.clear().catch(reportProblem);
  }, [storyId, giftToken, isFocused]);
}
