import { StackActions, useNavigation } from "@react-navigation/native";
import { View } from "react-native";

import { MissingPage } from "../../../components/embed/MissingPage";
import { EpisodeControlsRow } from "../../../components/podcast/EpisodeControlsRow";
import { EpisodeFrame } from "../../../components/podcast/EpisodeFrame";
import { EpisodeSkeleton } from "../../../components/podcast/EpisodeSkeleton";
import { PodcastPlayButton } from "../../../components/podcast/PodcastPlayButton";
import { QueueControl } from "../../../components/podcast/QueueControl";
import { TranscriptControl } from "../../../components/podcast/TranscriptControl";
import { useEpisodeActions } from "../../../components/podcast/useEpisodeActions";
import {
  useCommonPlayerControlHook,
  usePodcastEpisodeDetailHook,
  useToggleLoginModalHook,
} from "../../../data/hooksIndex";
import type { CmsStory } from "../../../data/records/story";
import { useReader } from "../../../data/session/useReader";
import { checkIfStoryIsPublic } from "../../../data/utilities/stories";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";

interface StoryEmbedPlayerProps {
  podcastInfo: { episodeId: string };
  story: Partial<CmsStory>;
}

/** An episode within its story, with the app's own controls. Who may hear it depends on the story. */
export function StoryEmbedPlayer({ podcastInfo: { episodeId }, story }: StoryEmbedPlayerProps) {
  const navigation = useNavigation();
  const { colors, isDark } = useTheme();
  const { width, height } = useWindowSizes();
  const { space, corner } = useRhythm();
  const { isSubscriber } = useReader();
  const { episodeDetail, getEpisodeDetail } = usePodcastEpisodeDetailHook({ type: "detail", episodeId });
  const { data: episode, loader, failedWith } = episodeDetail;

  const place = { navigateTo: "PodcastEpisodeDetail", navigateParams: { episodeId } };
  const { onPlayIconClick } = useCommonPlayerControlHook(place);
  const { actions, onOpenLogin } = useEpisodeActions(place);
  const { onOpenSubscribe } = useToggleLoginModalHook();
  const isPublicStory = checkIfStoryIsPublic({ story });
  const cover = 0.228 * Math.min(width, height);

  if (!episode.id) {
    if (loader) return <EpisodeSkeleton rows={1} cover={cover} />;
    return failedWith === undefined || failedWith === 404 ? null : (
      <MissingPage color={colors.NEUTRAL.neutral12} onRefresh={() => getEpisodeDetail()} />
    );
  }

  const title = episode.title || episode.showTitle;
  return (
    <View
      style={{
        padding: space.apart,
        borderRadius: corner.card,
        backgroundColor: isDark ? colors.ACCENT.accent3 : colors.ACCENT.accent2,
      }}
    >
      <EpisodeFrame
        episode={{ ...episode, title, status_type: isPublicStory ? undefined : "draft" }}
        cover={cover}
        titleSet="semiBold.h7"
        label={title ?? ""}
        onPress={() => navigation.dispatch(StackActions.push("PodcastEpisodeDetail", { episodeId }))}
      >
        <EpisodeControlsRow
          play={
            <PodcastPlayButton
              episodeId={episodeId}
              episodeInfo={episode}
              onPlayIconClick={(asked) => onPlayIconClick({ ...asked, isPublicStory, story })}
            />
          }
        >
          <TranscriptControl
            episodeId={episodeId}
            episode={episode}
            screenName="StoryEmbedPlayer"
            onOpenLogin={onOpenLogin}
          />
          <QueueControl
            episodeId={episodeId}
            episodeInfo={episode}
            onAddToQueue={isPublicStory || isSubscriber ? actions.onAddToQueue : onOpenSubscribe}
            onRemove={actions.onRemoveEpisode}
          />
        </EpisodeControlsRow>
      </EpisodeFrame>
    </View>
  );
}
