import { View } from "react-native";

import { RequestStates, type RequestStatesProps } from "../../../components/loading/RequestStates";
import { EpisodeSkeleton } from "../../../components/podcast/EpisodeSkeleton";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";

const emptyStateImage = require("../../../src/assets/images/queue_state.webp");

/** Placeholder for an episode that isn't in the store: a loading, error or empty state. */
export function WithEpisodeDetailScreenStates({ result, onRefresh }: Pick<RequestStatesProps, "result" | "onRefresh">) {
  const { t } = useTranslation();
  const { space } = useSpacing();
  const { loader, httpErrorStatus } = result;
  return (
    <RequestStates
      // If the episode doesn't exist, the server responds with status 200 and an error in the body.
      result={{ loader, httpErrorStatus: httpErrorStatus === 200 ? undefined : httpErrorStatus }}
      errorState={t("podcast:episodeFailed")}
      emptyState={{ vector: emptyStateImage, title: t("NoEpisodeDetail") }}
      skeleton={
        <View style={{ padding: space.lg }}>
          <EpisodeSkeleton />
        </View>
      }
      onRefresh={onRefresh}
    />
  );
}
