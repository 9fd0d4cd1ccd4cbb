import { useEffect } from "react";

import { useUserStatus } from "../../data/session/useUserStatus";
import { useOnline } from "../../data/state/useOnline";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { request } from "../../data/store/request";

const ENDPOINT_KEY = "GET_PODCAST_EPISODES_DETAIL_API";

/** Prefetches an episode, so that playback starts immediately after a tap. Returns the episode once it has loaded. */
export function usePrefetchedEpisode(episodeId: string | null) {
  const { isSignedIn } = useUserStatus();
  const isOnline = useOnline();
  const { data: episode } = useQuery(DASHBOARD_REDUCER, {
    key: ENDPOINT_KEY,
    filter: episodeId ?? "",
    requiredKey: ["data"],
  });
  const episodeIdToFetch = isSignedIn && isOnline && !episode ? episodeId : null;
  useEffect(() => {
    if (episodeIdToFetch)
      void request(ENDPOINT_KEY, { filter: episodeIdToFetch, request: { params: { episodeId: episodeIdToFetch } } });
  }, [episodeIdToFetch]);
  return episode;
}
