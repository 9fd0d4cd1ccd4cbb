import { View } from "react-native";

import { EmptyState } from "../../../components/loading/EmptyState";
import { RequestStates } from "../../../components/loading/RequestStates";
import { DraggableQueue } from "../../../components/podcast/DraggableQueue";
import { EpisodeSkeleton } from "../../../components/podcast/EpisodeSkeleton";
import { usePlaylistHooks } from "../../../data/hooksIndex";
import { useUserStatus } from "../../../data/session/useUserStatus";
import { draggableQueueList } from "../../../data/state/globalState";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import type { TabProps } from "./TabProps";

const loggedOutImage = require("../../../src/assets/images/logged_out.webp");
const emptyStateImage = require("../../../src/assets/images/queue_state.webp");

export function QueueTab({ actions, onPressEpisodeCard }: TabProps) {
  const { t } = useTranslation();
  const { isSignedIn } = useUserStatus();
  const { space } = useSpacing();
  const isEmpty = !draggableQueueList.useValue().length;
  const { playlist, getPlaylist } = usePlaylistHooks({ type: "list" });

  if (!isSignedIn)
    return (
      <EmptyState vector={loggedOutImage} title={t("emptystate:queueTitle1")} des={t("emptystate:queueDescription1")} />
    );
  if (isEmpty)
    return (
      <RequestStates
        result={playlist}
        errorState={t("podcast:queueFailed")}
        emptyState={{
          vector: emptyStateImage,
          title: t("emptystate:queueTitle2"),
          des: t("emptystate:queueDescription2"),
        }}
        skeleton={
          <View style={{ paddingHorizontal: space.lg }}>
            <EpisodeSkeleton />
          </View>
        }
        onRefresh={() => getPlaylist({ refresh: true })}
      />
    );
  return (
    <DraggableQueue
      clearQueueDialogTexts={{ subTitle: t("podcast:clearQueueText"), confirmText: t("podcast:clearQueueYes") }}
      onPlayIconClick={actions.onPlayIconClick}
      onRemoveEpisode={actions.onRemoveEpisode}
      onCardPress={onPressEpisodeCard}
    />
  );
}
