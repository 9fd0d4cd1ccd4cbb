import { View } from "react-native";

import { AnswerStates, type AnswerStatesProps } from "../../components/loading/AnswerStates";
import { EpisodeSkeleton } from "../../components/podcast/EpisodeSkeleton";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";

const queue = require("../../src/assets/images/queue_state.webp");

interface WithEpisodeListScreenStatesProps extends Pick<AnswerStatesProps, "answer" | "onRefresh"> {
  /** There is no such show: that says more than that it has no episodes. */
  isShowGone?: boolean;
}

/** In place of a list of episodes: the shape of one that loads, or why there is none. */
export function WithEpisodeListScreenStates({ isShowGone, ...props }: WithEpisodeListScreenStatesProps) {
  const { t } = useTranslation();
  const { space } = useRhythm();
  return (
    <AnswerStates
      {...props}
      failed={t("podcast:episodesFailed")}
      nothing={{
        vector: queue,
        title: t(isShowGone ? "podcast:noShow" : "podcast:noEpisodes"),
        des: t("podcast:noEpisodesHint"),
      }}
      skeleton={
        <View style={{ padding: space.edge }}>
          <EpisodeSkeleton hasTitle />
        </View>
      }
    />
  );
}
