import { View } from "react-native";

import { RequestStates, type RequestStatesProps } from "../../components/loading/RequestStates";
import { EpisodeSkeleton } from "../../components/podcast/EpisodeSkeleton";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";

const emptyStateImage = require("../../src/assets/images/queue_state.webp");

interface EpisodeListStateProps extends Pick<RequestStatesProps, "result" | "onRefresh"> {
  /** Shows “podcast not found” instead of “no episodes”. */
  isPodcastNotFound?: boolean;
}

/** Placeholder for an empty list of episodes: a loading, error or empty state. */
export function WithEpisodeListScreenStates({ isPodcastNotFound, ...props }: EpisodeListStateProps) {
  const { t } = useTranslation();
  const { space } = useSpacing();
  return (
    <RequestStates
      {...props}
      errorState={t("podcast:episodesFailed")}
      emptyState={{
        vector: emptyStateImage,
        title: t(isPodcastNotFound ? "podcast:noShow" : "podcast:noEpisodes"),
        des: t("podcast:noEpisodesHint"),
      }}
      skeleton={
        <View style={{ padding: space.lg }}>
          <EpisodeSkeleton hasTitle />
        </View>
      }
    />
  );
}
