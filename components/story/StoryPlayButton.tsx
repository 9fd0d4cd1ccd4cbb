import { StyleSheet, View } from "react-native";

import type { CmsStory } from "../../data/records/story";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { checkIfStoryIsPublic } from "../../data/utilities/stories";
import { PodcastPlayButton } from "../podcast/PodcastPlayButton";
import { getStoryDetails } from "./getStoryDetails";

/** Called when the user presses the play button of a story with a podcast episode. */
export type PlayStoryHandler = (options: {
  /** Id of the podcast episode that the story contains. */
  episodeId: string;
  story: Partial<CmsStory>;
  isPublicStory: boolean;
}) => void;

interface StoryPlayButtonProps {
  story: Partial<CmsStory>;
  onPlay?: PlayStoryHandler;
}

/** Play button for the card of a podcast story. Renders nothing without an episode or `onPlay`. */
export function StoryPlayButton({ story, onPlay }: StoryPlayButtonProps) {
  const { heading, episodeId } = getStoryDetails(story);
  return episodeId && onPlay ? (
    <View style={styles.container}>
      <EpisodeButton
        episodeId={episodeId}
        title={heading}
        onPress={() => onPlay({ episodeId, story, isPublicStory: checkIfStoryIsPublic({ story }) })}
      />
    </View>
  ) : null;
}

/** Shows the episode's progress if its details are in the store. Doesn't fetch them. */
function EpisodeButton({ episodeId, title, onPress }: { episodeId: string; title: string; onPress: () => void }) {
  const { data: episode } = useQuery(DASHBOARD_REDUCER, {
    key: "GET_PODCAST_EPISODES_DETAIL_API",
    filter: episodeId,
    requiredKey: ["data"],
  });
  return (
    <PodcastPlayButton
      isStoryCard
      episodeId={episodeId}
      episodeInfo={{ title, ...episode }}
      onPlayIconClick={onPress}
    />
  );
}

// The button is larger than its icon, so the margin aligns the icon with the text.
const styles = StyleSheet.create({ container: { alignSelf: "flex-start", marginLeft: -6 } });
