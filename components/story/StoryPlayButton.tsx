import { StyleSheet, View } from "react-native";

import type { CmsStory } from "../../data/records/story";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { checkIfStoryIsPublic } from "../../data/utilities/stories";
import { PodcastPlayButton } from "../podcast/PodcastPlayButton";
import { getStoryDetails } from "./getStoryDetails";

export type PlayStoryHandler = (options: {
  episodeId: string;
  story: Partial<CmsStory>;
  isPublicStory: boolean;
}) => void;

interface StoryPlayButtonProps {
  story: Partial<CmsStory>;
  onPlay?: PlayStoryHandler;
}

/** For the card of a podcast's story: nothing where the story has no episode, or its page plays none. */
export function StoryPlayButton({ story, onPlay }: StoryPlayButtonProps) {
  const { heading, episodeId } = getStoryDetails(story);
  return episodeId && onPlay ? (
    <View style={styles.control}>
      <EpisodeButton
        episodeId={episodeId}
        title={heading}
        onPress={() => onPlay({ episodeId, story, isPublicStory: checkIfStoryIsPublic({ story }) })}
      />
    </View>
  ) : null;
}

/** What is known of the episode is what was fetched when it was last played. */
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

// Its sign stands at the edge of the words, while a finger finds more than the sign.
const styles = StyleSheet.create({ control: { alignSelf: "flex-start", marginLeft: -6 } });
