import { useEffect } from "react";

import { useUserStatus } from "../../data/session/useUserStatus";
import { useOnline } from "../../data/state/useOnline";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { request } from "../../data/store/request";

const KEY = "GET_PODCAST_EPISODES_DETAIL_API";

/** An episode before it is asked for, so that a tap plays at once. What the reader asked for meanwhile goes on. */
export function usePrefetchedEpisode(episodeId: string | null) {
  const { isSignedIn } = useUserStatus();
  const isOnline = useOnline();
  const { data: episode } = useQuery(DASHBOARD_REDUCER, {
    key: KEY,
    filter: episodeId ?? "",
    requiredKey: ["data"],
  });
  const missingEpisodeId = isSignedIn && isOnline && !episode ? episodeId : null;
  useEffect(() => {
    if (missingEpisodeId)
      void request(KEY, { filter: missingEpisodeId, request: { params: { episodeId: missingEpisodeId } } });
  }, [missingEpisodeId]);
  return episode;
}
