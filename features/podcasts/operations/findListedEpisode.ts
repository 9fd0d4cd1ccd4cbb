import { getEpisodeId } from "../../../components/podcast/episodeDetails";
import type { HistoryEntry, PodcastEpisode } from "../../../data/records/podcast";
import { getRows } from "../../../data/store/pagination";
import { toEntryPath, readSlice } from "../../../data/store/slice";
import { getStoreState } from "../../../data/store/storeState";

type EpisodeRow = PodcastEpisode | HistoryEntry;

/** Finds an episode in the lists in the store, to show on its page until the details have loaded. */
export function findListedEpisode(episodeId: string, showId = ""): PodcastEpisode | undefined {
  const storeState = getStoreState();
  const lists = [
    readSlice(storeState.GET_PODCAST_EPISODES_BY_SHOW_ID_API, toEntryPath(showId)),
    readSlice(storeState.GET_PODCAST_RELATED_EPISODES_API, toEntryPath(showId)),
    storeState.GET_ALL_PODCAST_EPISODES_API,
    storeState.GET_PODCAST_HISTORY_LIST_API,
  ];
  const rows = lists.flatMap((list) => getRows(list?.data) as readonly EpisodeRow[]);
  const row = rows.find((candidate) => getEpisodeId(candidate) === episodeId);
  return row && { ...row, id: episodeId };
}
