import type { ComponentProps } from "react";

import { DownloadsList } from "../../components/podcast/DownloadsList";
import { useAllDownloads } from "../../data/state/useAllDownloads";

export function SavedDownloadsTab(actions: Omit<ComponentProps<typeof DownloadsList>, "episodes">) {
  const episodes = useAllDownloads();
  const sortedEpisodes = [...episodes].sort((a, b) => (b.downloadedAt ?? "").localeCompare(a.downloadedAt ?? ""));
  return <DownloadsList {...actions} episodes={sortedEpisodes} />;
}
