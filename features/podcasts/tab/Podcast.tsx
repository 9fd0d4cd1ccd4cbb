import { useNavigation, useRoute, type NavigationProp, type RouteProp } from "@react-navigation/native";
import { useState } from "react";

import { useEpisodeActions } from "../../../components/podcast/useEpisodeActions";
import type { RouteParams } from "../../../data/records/routes";
import { useOfflineCopy } from "../../../data/store/useOfflineCopy";
import { PodcastLayout, tabKeys, type TabKey } from "./PodcastLayout";

const isTabKey = (key: unknown): key is TabKey => (tabKeys as readonly unknown[]).includes(key);

/** The "Podcast" tab of the app. This screen has its own tabs for shows, queue, downloads and history. */
export function Podcast() {
  const { navigate } = useNavigation<NavigationProp<RouteParams>>();
  const params = useRoute<RouteProp<RouteParams, "Podcast">>().params;
  const [activeTab, setActiveTab] = useState<TabKey>("show");
  const [previousParams, setPreviousParams] = useState<typeof params>();
  if (params !== previousParams) {
    setPreviousParams(params);
    if (isTabKey(params?.currentTab)) setActiveTab(params.currentTab);
  }

  useOfflineCopy("GET_PODCAST_SHOWS_API", "podcast_shows");
  useOfflineCopy("GET_ALL_PODCAST_EPISODES_API", "podcast_episide");
  useOfflineCopy("GET_PODCAST_HISTORY_LIST_API", "podcast_history");
  const { actions } = useEpisodeActions({ navigateTo: "Podcast", navigateParams: { currentTab: activeTab } });

  return (
    <PodcastLayout
      activeTab={activeTab}
      onTabClick={setActiveTab}
      actions={actions}
      onShowPress={(show) => navigate("PodcastShowDetail", { showId: show.id, showDetail: show })}
      onPressEpisodeCard={(episode) => navigate("PodcastEpisodeDetail", episode)}
    />
  );
}
