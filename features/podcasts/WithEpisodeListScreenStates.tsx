import { View } from "react-native";

import { RequestStates, type RequestStatesProps } from "../../components/loading/RequestStates";
import { EpisodeSkeleton } from "../../components/podcast/EpisodeSkeleton";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";

const emptyImage = require("../../src/assets/images/queue_state.webp");

interface WithEpisodeListScreenStatesProps extends Pick<RequestStatesProps, "result" | "onRefresh"> {
  /** There is no such show: that says more than that it has no episodes. */
  isShowNotFound?: boolean;
}

/** In place of a list of episodes: the shape of one that loads, or why there is none. */
export function WithEpisodeListScreenStates({ isShowNotFound, ...props }: WithEpisodeListScreenStatesProps) {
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
