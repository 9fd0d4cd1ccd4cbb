import { View } from "react-native";

import { RequestStates, type RequestStatesProps } from "../../components/loading/RequestStates";
import { EpisodeSkeleton } from "../../components/podcast/EpisodeSkeleton";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";

const emptyStateImage = require("../../src/assets/images/queue_state.webp");

interface EpisodeListStateProps extends Pick<RequestStatesProps, "result" | "onRefresh"> {
  /** Shows “podcast not found” instead of “no episodes”. */
  isShowNotFound?: boolean;
}

/** Loading, error or empty state of a screen with episodes. Render it instead of the episode list, not around it. */
export function WithEpisodeListScreenStates({ isShowNotFound, ...props }: EpisodeListStateProps) {
  const { t } = useTranslation();
  const { space } = useSpacing();
  return (
    <RequestStates
      {...props}
      errorState={t("podcast:episodesFailed")}
      emptyState={{
        vector: emptyStateImage,
        title: t(isShowNotFound ? "podcast:noShow" : "podcast:noEpisodes"),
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
