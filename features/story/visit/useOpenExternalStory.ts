import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";

import type { CmsStory } from "../../../data/records/story";
import { useFocused } from "../../../data/store/useFocused";
import { onOpenUrl } from "../../../data/utilities/onOpenUrl";

/**
 * Opens the external page of a story that only consists of a link. Opens it once, and only while the story's screen is
 * focused.
 */
export function useOpenExternalStory(story: Partial<CmsStory>, isStoryLocked: boolean) {
  const navigation = useNavigation();
  const isFocused = useFocused();
  const openedUrl = useRef<string>(undefined);

  const shouldOpenExternalPage = story["story-template"] === "news-elsewhere" && !isStoryLocked;
  const url = shouldOpenExternalPage ? story.metadata?.["reference-url"] : undefined;
  useEffect(() => {
    if (!url || !isFocused || openedUrl.current === url) return;
    openedUrl.current = url;
    void onOpenUrl({ url, navigation, isOpenInCustomWV: true });
  }, [url, isFocused, navigation]);
}
