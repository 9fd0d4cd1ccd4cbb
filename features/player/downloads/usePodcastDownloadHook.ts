import { downloadEpisode, pauseOrResumeDownload, removeDownload } from "./downloadEpisodes";

interface DeletionCallbacks {
  onDeleteSuccess?: () => void;
  onDeleteError?: () => void;
}

/** Starts, pauses and deletes downloads. */
export function usePodcastDownloadHook({ onDeleteSuccess, onDeleteError }: DeletionCallbacks = {}) {
  return {
    onAddToDownload: (options: Parameters<typeof downloadEpisode>[0]) => void downloadEpisode(options),
    onPauseOrResumeDownload: (episodeId: string) => void pauseOrResumeDownload(episodeId),
    onCancelDownload: ({ episodeId }: { episodeId: string }) =>
      removeDownload(episodeId) ? onDeleteSuccess?.() : onDeleteError?.(),
  };
}
