import { View } from "react-native";

import { RequestStates, type RequestStatesProps } from "../../../components/loading/RequestStates";
import { EpisodeSkeleton } from "../../../components/podcast/EpisodeSkeleton";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";

const emptyImage = require("../../../src/assets/images/queue_state.webp");

/** Shows the loading, error or empty state of an episode. Use it in place of the episode, not as a wrapper. */
export function WithEpisodeDetailScreenStates({ result, onRefresh }: Pick<RequestStatesProps, "result" | "onRefresh">) {
  const { t } = useTranslation();
  const { space } = useSpacing();
  const { loader, failedWith } = result;
  return (
    <RequestStates
      // If the episode doesn't exist, the profile backend responds with status 200 and an error in the body.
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
