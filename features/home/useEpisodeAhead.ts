import { useEffect } from "react";

import { useReader } from "../../data/session/useReader";
import { useOnline } from "../../data/state/useOnline";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { request } from "../../data/store/request";

const KEY = "GET_PODCAST_EPISODES_DETAIL_API";

/** An episode before it is asked for, so that a tap plays at once. What the reader asked for meanwhile goes on. */
export function useEpisodeAhead(episodeId: string | null) {
  const { isSignedIn } = useReader();
  const isOnline = useOnline();
  const { data: episode } = useQuery(DASHBOARD_REDUCER, {
    key: KEY,
    filter: episodeId ?? "",
    requiredKey: ["data"],
  });
  const due = isSignedIn && isOnline && !episode ? episodeId : null;
  useEffect(() => {
    if (due) void request(KEY, { filter: due, request: { params: { episodeId: due } } });
  }, [due]);
  return episode;
}
