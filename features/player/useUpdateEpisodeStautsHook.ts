import { DASHBOARD_REDUCER, useQuery, type Failure } from "../../data/store";
import { markEpisode, type Mark } from "./marks";

interface StatusCallbacks {
  onUpdateEpisodeStatusSuccess?: (marked: Mark) => void;
  onUpdateEpisodeStatusError?: (failure: Failure) => void;
}

/** Marks episodes as played, and takes marks back. */
export function useUpdateEpisodeStautsHook({
  onUpdateEpisodeStatusSuccess,
  onUpdateEpisodeStatusError,
}: StatusCallbacks = {}) {
  const { loader } = useQuery(DASHBOARD_REDUCER, {
    key: "UPDATE_PLAYLIST_EPISODE_STATUS_API",
    requiredKey: ["loader"],
  });
  return {
    updateEpisodeStatusLoader: loader,
    async onUpdateEpisodeStatus(mark: Mark) {
      const { success, failure } = await markEpisode(mark);
      if (success) onUpdateEpisodeStatusSuccess?.(mark);
      if (failure) onUpdateEpisodeStatusError?.(failure);
    },
  };
}
