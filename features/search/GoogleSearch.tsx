import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { BASE_URL } from "../../data/config/settings";
import { getUrlType } from "../../data/utilities/getUrlType";
import { askForMicrophone } from "../../platform/sound/speech";
import { useScreenContext } from "../../theme/shell/useScreenContext";
import { GoogleSearchLayout } from "./GoogleSearchLayout";
import { forgetAnswers } from "./searchIndex";
import { useFacetValues } from "./useFacetValues";
import { useGlobalStoryGoogleSearchHook } from "./useGlobalStoryGoogleSearchHook";
import { useRecentlySearchedStoriesHook, type RecentStory } from "./useRecentlySearchedStoriesHook";
import { useVoiceToTextHook } from "./useVoiceToTextHook";

/** The search: by words, typed or spoken, and by author, section and period. */
export function GoogleSearch() {
  const { navigate } = useNavigation<{ navigate(route: string, params: object): void }>();
  const search = useGlobalStoryGoogleSearchHook();
  const recent = useRecentlySearchedStoriesHook();
  const voice = useVoiceToTextHook({ onHeard: search.onSearchStories });
  const names = { author: useFacetValues("authors"), section: useFacetValues("sections") };
  useScreenContext("GoogleSearch");

  const prepare = useEffectEvent(() => {
    void forgetAnswers();
    names.author.ensure();
    names.section.ensure();
    askForMicrophone().catch(() => undefined);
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
