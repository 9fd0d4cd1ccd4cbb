import { useNavigation } from "@react-navigation/native";

import { useCommonPlayerControlHook } from "../../data/hooksIndex";
import type { CmsStory } from "../../data/records/story";
import { SearchLayout } from "./SearchLayout";
import { useGlobalStorySearchHook } from "./useGlobalStorySearchHook";
import { useRecentlySearchedStoriesHook, type RecentlyOpenedStory } from "./useRecentlySearchedStoriesHook";
import { useVoiceToTextHook } from "./useVoiceToTextHook";

/**
 * Searches the stories in the content service. Only links and push notifications open it: the search button opens `GoogleSearch`.
 */
export function Search() {
  const { navigate } = useNavigation();
  const search = useGlobalStorySearchHook();
  const openedStoryHistory = useRecentlySearchedStoriesHook();
  const voiceInput = useVoiceToTextHook({ onRecognized: search.onSearchStories });
  const { getEpisodeDetailandPlay } = useCommonPlayerControlHook({ navigateTo: "Search" });

  const navigateToStory = (story: RecentlyOpenedStory) =>
    navigate("StoryDetail", { storyId: story.id, storyInfo: story });
  const openStory = (story: CmsStory) => {
    navigateToStory(story);
    openedStoryHistory.onSaveRecentStory(story);
  };
  return (
    <SearchLayout
      search={search}
      openedStoryHistory={openedStoryHistory}
      voiceInput={voiceInput}
      onCardPress={openStory}
      onPlay={getEpisodeDetailandPlay}
      onRecentCardPress={navigateToStory}
    />
  );
}
