import { View } from "react-native";

import { AnswerStates, type AnswerStatesProps } from "../../../components/loading/AnswerStates";
import { EpisodeSkeleton } from "../../../components/podcast/EpisodeSkeleton";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";

const queue = require("../../../src/assets/images/queue_state.webp");

/** In place of an episode's page: its shape while it loads, or why there is none. */
export function WithEpisodeDetailScreenStates({ answer, onRefresh }: Pick<AnswerStatesProps, "answer" | "onRefresh">) {
  const { t } = useTranslation();
  const { space } = useRhythm();
  const { loader, failedWith } = answer;
  return (
    <AnswerStates
      // The profile backend refuses with HTTP 200: then it knows of no such episode.
      answer={{ loader, failedWith: failedWith === 200 ? undefined : failedWith }}
      failed={t("podcast:episodeFailed")}
      nothing={{ vector: queue, title: t("NoEpisodeDetail") }}
      skeleton={
        <View style={{ padding: space.edge }}>
          <EpisodeSkeleton />
        </View>
      }
      onRefresh={onRefresh}
    />
  );
}
