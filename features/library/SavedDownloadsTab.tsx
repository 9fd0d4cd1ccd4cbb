import type { ComponentProps } from "react";

import { DownloadsList } from "../../components/podcast/DownloadsList";
import { useDownloadedEpisodes } from "../../data/state/useDownloadedEpisodes";

export function SavedDownloadsTab(actions: Omit<ComponentProps<typeof DownloadsList>, "episodes">) {
  const episodes = useDownloadedEpisodes();
  const sortedEpisodes = [...episodes].sort((a, b) => (b.downloadedAt ?? "").localeCompare(a.downloadedAt ?? ""));
  return <DownloadsList {...actions} episodes={sortedEpisodes} />;
}
