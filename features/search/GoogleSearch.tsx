import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { BASE_URL } from "../../data/config/settings";
import { getUrlType } from "../../data/utilities/getUrlType";
import { requestMicrophonePermission } from "../../platform/sound/speech";
import { useInAppCampaigns } from "../../theme/shell/useInAppCampaigns";
import { GoogleSearchLayout } from "./GoogleSearchLayout";
import { clearSearchCache } from "./searchIndex";
import { useFacetValues } from "./useFacetValues";
import { useGlobalStoryGoogleSearchHook } from "./useGlobalStoryGoogleSearchHook";
import { useRecentlySearchedStoriesHook, type RecentStory } from "./useRecentlySearchedStoriesHook";
import { useVoiceToTextHook } from "./useVoiceToTextHook";

/** Searches by text or voice, and filters by author, section and period. */
export function GoogleSearch() {
  const { navigate } = useNavigation<{ navigate(route: string, params: object): void }>();
  const search = useGlobalStoryGoogleSearchHook();
  const recent = useRecentlySearchedStoriesHook();
  const voice = useVoiceToTextHook({ onRecognized: search.onSearchStories });
  const names = { author: useFacetValues("authors"), section: useFacetValues("sections") };
  useInAppCampaigns("GoogleSearch");

  const prepare = useEffectEvent(() => {
    void clearSearchCache();
    names.author.fetchIfNeeded();
    names.section.fetchIfNeeded();
    requestMicrophonePermission().catch(() => undefined);
  });
  useEffect(() => prepare(), []);

  const openStory = (story: RecentStory) => {
    const { redirectTo, urlParams } = story.slug
      ? getUrlType({ url: `${BASE_URL}/${story.slug}` })
      : { redirectTo: "StoryDetail", urlParams: { storyId: story.id } };
    navigate(redirectTo, urlParams);
    recent.onSaveRecentStory(story);
  };

  return <GoogleSearchLayout search={search} recent={recent} voice={voice} names={names} onCardPress={openStory} />;
}
