import { View } from "react-native";

import { RequestStates, type RequestStatesProps } from "../../components/loading/RequestStates";
import { EpisodeSkeleton } from "../../components/podcast/EpisodeSkeleton";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";

const emptyImage = require("../../src/assets/images/queue_state.webp");

interface EpisodeListStateProps extends Pick<RequestStatesProps, "result" | "onRefresh"> {
  /** Shows “podcast not found” instead of “no episodes”. */
  isShowNotFound?: boolean;
}

/** Shows the loading, error or empty state of an episode list. Use it in place of an empty list, not as a wrapper. */
export function WithEpisodeListScreenStates({ isShowNotFound, ...props }: EpisodeListStateProps) {
  const { t } = useTranslation();
  const { space } = useSpacing();
  return (
    <RequestStates
      {...props}
      errorState={t("podcast:episodesFailed")}
      emptyState={{
        vector: emptyImage,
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
