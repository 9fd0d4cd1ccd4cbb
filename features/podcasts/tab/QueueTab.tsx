import { View } from "react-native";

import { AnswerStates } from "../../../components/loading/AnswerStates";
import { EmptyState } from "../../../components/loading/EmptyState";
import { DraggableQueue } from "../../../components/podcast/DraggableQueue";
import { EpisodeSkeleton } from "../../../components/podcast/EpisodeSkeleton";
import { usePlaylistHooks } from "../../../data/hooksIndex";
import { useReader } from "../../../data/session/useReader";
import { draggableQueueList } from "../../../data/state/shared";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";
import type { TabProps } from "./TabProps";

const loggedOut = require("../../../src/assets/images/logged_out.webp");
const queue = require("../../../src/assets/images/queue_state.webp");

/** What the reader wants to hear next. */
export function QueueTab({ actions, onPressEpisodeCard }: TabProps) {
  const { t } = useTranslation();
  const { isSignedIn } = useReader();
  const { space } = useRhythm();
  const isEmpty = !draggableQueueList.useValue().length;
  const { playlist, getPlaylist } = usePlaylistHooks({ type: "list" });

  if (!isSignedIn)
    return (
      <EmptyState vector={loggedOut} title={t("emptystate:queueTitle1")} des={t("emptystate:queueDescription1")} />
    );
  if (isEmpty)
    return (
      <AnswerStates
        answer={playlist}
        failed={t("podcast:queueFailed")}
        nothing={{ vector: queue, title: t("emptystate:queueTitle2"), des: t("emptystate:queueDescription2") }}
        skeleton={
          <View style={{ paddingHorizontal: space.edge }}>
            <EpisodeSkeleton />
          </View>
        }
        onRefresh={() => getPlaylist({ refresh: true })}
      />
    );
  return (
    <DraggableQueue
      clearing={{ subTitle: t("podcast:clearQueueText"), confirmText: t("podcast:clearQueueYes") }}
      onPlayIconClick={actions.onPlayIconClick}
      onRemoveEpisode={actions.onRemoveEpisode}
      onCardPress={onPressEpisodeCard}
    />
  );
}
