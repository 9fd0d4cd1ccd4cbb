import { useRef } from "react";
import { View, type FlatList } from "react-native";

import { LongList } from "../../../components/list/LongList";
import { EmptyState } from "../../../components/loading/EmptyState";
import { RequestStates } from "../../../components/loading/RequestStates";
import { EpisodeRowCard } from "../../../components/podcast/EpisodeRowCard";
import { EpisodeSkeleton } from "../../../components/podcast/EpisodeSkeleton";
import { PodcastPlayButton } from "../../../components/podcast/PodcastPlayButton";
import { usePodcastHistoryHook } from "../../../data/hooksIndex";
import type { HistoryEntry } from "../../../data/records/podcast";
import { useUserStatus } from "../../../data/session/useUserStatus";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import type { TabProps } from "./TabProps";
import { useScrollTabToTop } from "./useScrollTabToTop";

const loggedOutImage = require("../../../src/assets/images/logged_out.webp");
const emptyStateImage = require("../../../src/assets/images/queue_state.webp");

/** Lists all played episodes, the last played first. */
export function HistoryTab({ isActive, actions, onPressEpisodeCard }: TabProps) {
  const { t } = useTranslation();
  const { isSignedIn } = useUserStatus();
  const { space } = useSpacing();
  const { historyList, getPodcastHistory, loadMore, isRefresh } = usePodcastHistoryHook({ type: "list" });
  const listRef = useRef<FlatList<HistoryEntry>>(null);
  useScrollTabToTop(isActive, (animated) => listRef.current?.scrollToOffset({ offset: 0, animated }));
  const pagePadding = { paddingHorizontal: space.lg };
  const onRefresh = () => getPodcastHistory({ refresh: true });

  if (!isSignedIn)
    return (
      <EmptyState
        vector={loggedOutImage}
        title={t("emptystate:historyTitle1")}
        des={t("emptystate:historyDescription1")}
      />
    );
  return (
    <LongList
      ref={listRef}
      rows={historyList.data.items}
      result={historyList}
      isRefresh={isRefresh}
      onRefresh={onRefresh}
      onLoadMore={loadMore}
      keyExtractor={({ episode_id }) => episode_id}
      renderItem={({ item, index }) => (
        <View style={pagePadding}>
          <EpisodeRowCard
            episodeInfo={item}
            index={index}
            onCardPress={() => onPressEpisodeCard({ episodeId: item.episode_id, showId: item.showId })}
          >
            <PodcastPlayButton
              episodeId={item.episode_id}
              episodeInfo={item}
              onPlayIconClick={actions.onPlayIconClick}
            />
          </EpisodeRowCard>
        </View>
      )}
      emptyState={
        <RequestStates
          result={historyList}
          errorState={t("podcast:historyFailed")}
          emptyState={{
            vector: emptyStateImage,
            title: t("emptystate:historyTitle2"),
            des: t("emptystate:historyDescription2"),
          }}
          skeleton={
            <View style={pagePadding}>
              <EpisodeSkeleton />
            </View>
          }
          onRefresh={onRefresh}
        />
      }
    />
  );
}
