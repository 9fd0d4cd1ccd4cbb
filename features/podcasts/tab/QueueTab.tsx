import { useState } from "react";
import { View } from "react-native";

import { AnswerStates } from "../../../components/loading/AnswerStates";
import { EmptyState } from "../../../components/loading/EmptyState";
import { ConfirmSheet } from "../../../components/overlay/ConfirmSheet";
import { DraggableQueue } from "../../../components/podcast/DraggableQueue";
import { EpisodeSkeleton } from "../../../components/podcast/EpisodeSkeleton";
import { usePlaylistHooks, useToastHook } from "../../../data/hooksIndex";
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
  const { successToast, errorToast } = useToastHook();
  const isEmpty = !draggableQueueList.useValue().length;
  const [isAsking, setIsAsking] = useState(false);
  const { playlist, getPlaylist, onDeletePlaylist, deletePlaylistLoader } = usePlaylistHooks({
    type: "list",
    onDeletePlaylistSuccess() {
      setIsAsking(false);
      successToast(t("podcast:queueCleared"));
    },
    onDeletePlaylistError: ({ message }) => errorToast(message || "Something went wrong"),
  });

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
    <>
      <DraggableQueue
        onPlayIconClick={actions.onPlayIconClick}
        onRemoveEpisode={actions.onRemoveEpisode}
        onClearQueue={() => setIsAsking(true)}
        onCardPress={onPressEpisodeCard}
      />
      <ConfirmSheet
        visible={isAsking}
        title={t("podcast:ClearQueue")}
        subTitle={t("podcast:clearQueueText")}
        confirmText={t("podcast:clearQueueYes")}
        loader={deletePlaylistLoader}
        onCancel={() => setIsAsking(false)}
        onConfirm={onDeletePlaylist}
      />
    </>
  );
}
