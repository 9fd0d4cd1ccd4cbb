import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { BASE_URL } from "../../data/config/settings";
import { getUrlType } from "../../data/utilities/getUrlType";
import { requestMicrophonePermission } from "../../platform/sound/speech";
import { GoogleSearchLayout } from "./GoogleSearchLayout";
import { clearSearchCache } from "./searchIndex";
import { useFacetSearch } from "./useFacetSearch";
import { useGlobalStoryGoogleSearchHook } from "./useGlobalStoryGoogleSearchHook";
import { useRecentlySearchedStoriesHook, type RecentlyOpenedStory } from "./useRecentlySearchedStoriesHook";
import { useVoiceToTextHook } from "./useVoiceToTextHook";

/** Search screen for the app's stories. Despite its name, it doesn't use Google, but our own search index. */
export function GoogleSearch() {
  const { navigate } = useNavigation<{ navigate(route: string, params: object): void }>();
  const search = useGlobalStoryGoogleSearchHook();
  const openedStoryHistory = useRecentlySearchedStoriesHook();
  const voiceInput = useVoiceToTextHook({ onRecognized: search.onSearchStories });
  const authorAndSectionSearches = { author: useFacetSearch("authors"), section: useFacetSearch("sections") };

  const prepareSearch = useEffectEvent(() => {
    void clearSearchCache();
    authorAndSectionSearches.author.fetchIfNeeded();
    authorAndSectionSearches.section.fetchIfNeeded();
    requestMicrophonePermission().catch(() => undefined);
  });
  useEffect(() => prepareSearch(), []);

  const openStory = (story: RecentlyOpenedStory) => {
    const { redirectTo, urlParams } = story.slug
      ? getUrlType({ url: `${BASE_URL}/${story.slug}` })
      : { redirectTo: "StoryDetail", urlParams: { storyId: story.id } };
    navigate(redirectTo, urlParams);
    openedStoryHistory.onSaveRecentStory(story);
  };

  return (
    <GoogleSearchLayout
      search={search}
      openedStoryHistory={openedStoryHistory}
      voiceInput={voiceInput}
      authorAndSectionSearches={authorAndSectionSearches}
      onCardPress={openStory}
    />
  );
}
