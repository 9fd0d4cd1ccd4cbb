import { useEffect, useState } from "react";

import { connectivity } from "../../platform/network/connectivity";
import type { EndpointKey } from "../endpoints";
import { useReader } from "../session/useReader";
import { useOnline } from "../state/useOnline";
import type { StoredKey } from "../storage/storedKeys";
import { DASHBOARD_REDUCER } from "./dashboard";
import { restoreCopy, storeCopy, type Beginning } from "./storedCopy";
import { useQuery } from "./useQuery";

interface Asked extends Beginning {
  /** The copy is shown even while something newer is on its way. */
  isShownMeanwhile?: boolean;
}

/**
 * The last answer of a key stays on the device, for when there is no connection. Tells whether the copy was looked for:
 * until then nobody knows that there is nothing to show.
 */
export function useStoredCopy(key: EndpointKey, name: StoredKey, asked?: Asked) {
  const isOnline = useOnline();
  const { isSignedIn } = useReader();
  const { data } = useQuery(DASHBOARD_REDUCER, { key, requiredKey: ["data"] });
  const [isRead, setIsRead] = useState(false);
  const isWanted = !isOnline || asked?.isShownMeanwhile;

  useEffect(() => {
    if (data && connectivity.isOnline()) void storeCopy(key, name, asked);
  }, [key, name, data, asked]);
  useEffect(() => {
    if (isWanted) void restoreCopy(key, name, asked).then(() => setIsRead(true));
  }, [key, name, asked, isWanted, isSignedIn]);
  return isRead;
}
