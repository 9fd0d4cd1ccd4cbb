import { useState } from "react";

import type { Failure } from "../../../data/store";
import { markEpisode, type MarkEpisodeOptions } from "./markEpisode";

interface StatusCallbacks {
  /** Called with the options that were passed to `onUpdateEpisodeStatus`. */
  onUpdateEpisodeStatusSuccess?: (options: MarkEpisodeOptions) => void;
  onUpdateEpisodeStatusError?: (failure: Failure) => void;
}

/** Marks episodes as played or unplayed. */
export function useUpdateEpisodeStautsHook({
  onUpdateEpisodeStatusSuccess,
  onUpdateEpisodeStatusError,
}: StatusCallbacks = {}) {
  const [updateEpisodeStatusLoader, setIsUpdating] = useState(false);
  return {
    updateEpisodeStatusLoader,
    async onUpdateEpisodeStatus(options: MarkEpisodeOptions) {
      setIsUpdating(true);
      const { success, failure } = await markEpisode(options);
      setIsUpdating(false);
      if (success) onUpdateEpisodeStatusSuccess?.(options);
      if (failure) onUpdateEpisodeStatusError?.(failure);
    },
  };
}
