import { View } from "react-native";

import { RequestStates, type RequestStatesProps } from "../../../components/loading/RequestStates";
import { EpisodeSkeleton } from "../../../components/podcast/EpisodeSkeleton";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";

const emptyImage = require("../../../src/assets/images/queue_state.webp");

/** In place of an episode's page: its shape while it loads, or why there is none. */
export function WithEpisodeDetailScreenStates({ result, onRefresh }: Pick<RequestStatesProps, "result" | "onRefresh">) {
  const { t } = useTranslation();
  const { space } = useSpacing();
  const { loader, failedWith } = result;
  return (
    <RequestStates
      // The profile backend refuses with HTTP 200: then it knows of no such episode.
      result={{ loader, failedWith: failedWith === 200 ? undefined : failedWith }}
      errorState={t("podcast:episodeFailed")}
      emptyState={{ vector: emptyImage, title: t("NoEpisodeDetail") }}
      skeleton={
        <View style={{ padding: space.lg }}>
          <EpisodeSkeleton />
        </View>
      }
      onRefresh={onRefresh}
    />
  );
}
