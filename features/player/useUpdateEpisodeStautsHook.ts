import { useState } from "react";

import type { Failure } from "../../data/store";
import { markEpisode, type MarkEpisodeOptions } from "./markEpisode";

interface StatusCallbacks {
  onUpdateEpisodeStatusSuccess?: (marked: MarkEpisodeOptions) => void;
  onUpdateEpisodeStatusError?: (failure: Failure) => void;
}

/** Marks episodes as played or unplayed. */
export function useUpdateEpisodeStautsHook({
  onUpdateEpisodeStatusSuccess,
  onUpdateEpisodeStatusError,
}: StatusCallbacks = {}) {
  const [updateEpisodeStatusLoader, setIsRunning] = useState(false);
  return {
    updateEpisodeStatusLoader,
    async onUpdateEpisodeStatus(mark: MarkEpisodeOptions) {
      setIsRunning(true);
      const { success, failure } = await markEpisode(mark);
      setIsRunning(false);
      if (success) onUpdateEpisodeStatusSuccess?.(mark);
      if (failure) onUpdateEpisodeStatusError?.(failure);
    },
  };
}
