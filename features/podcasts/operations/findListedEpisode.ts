import { getEpisodeId } from "../../../components/podcast/episodeDetails";
import type { HistoryEntry, PodcastEpisode } from "../../../data/records/podcast";
import { getRows } from "../../../data/store/pagination";
import { toPathInData, getSliceAt } from "../../../data/store/slice";
import { getStoreState } from "../../../data/store/storeState";

type EpisodeOrHistoryEntry = PodcastEpisode | HistoryEntry;

/** Finds an episode in the lists in the store, to show on its page until the details have loaded. */
export function findListedEpisode(episodeId: string, showId = ""): PodcastEpisode | undefined {
  const storeState = getStoreState();
  const lists = [
    getSliceAt(storeState.GET_PODCAST_EPISODES_BY_SHOW_ID_API, toPathInData(showId)),
    getSliceAt(storeState.GET_PODCAST_RELATED_EPISODES_API, toPathInData(showId)),
    storeState.GET_ALL_PODCAST_EPISODES_API,
    storeState.GET_PODCAST_HISTORY_LIST_API,
  ];
  const rows = lists.flatMap((list) => getRows(list?.data) as readonly EpisodeOrHistoryEntry[]);
  const row = rows.find((candidate) => getEpisodeId(candidate) === episodeId);
  return row && { ...row, id: episodeId };
}
