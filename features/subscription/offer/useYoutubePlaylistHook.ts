// For callers outside the app: no screen uses it. The app's videos stand in its stories.

import { useEndpoint } from "../../../data/store/useEndpoint";

const none = {};

/** The outlet's videos, as the video platform lists them. */
export function useYoutubePlaylistHook() {
  const { result, refetch } = useEndpoint("GET_KESTO_YOUTUBE_PLAYLIST_API", {
    defaultData: none,
    isEnabled: false,
    buildCall: () => ({}),
  });
  return { youtubePlaylist: result, getYoutubePlaylist: refetch };
}
