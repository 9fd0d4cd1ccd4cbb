import { useEffect, useEffectEvent } from "react";

import { connectivity } from "../../platform/network/connectivity";
import type { EndpointKey } from "../endpoints";
import { reportProblem } from "../reportProblem";
import { useOnline } from "../state/useOnline";
import { deviceStorage } from "../storage/deviceStorage";
import type { StoredKey } from "../storage/storedKeys";
import { applyTasks } from "./calls";
import { DASHBOARD_REDUCER } from "./dashboard";
import type { EndpointSlice } from "./slice";
import { getDashboard } from "./tree";
import { useQuery } from "./useQuery";

/** A copy stands in only where nothing is held: what is held is newer. */
async function restore(key: EndpointKey, name: StoredKey) {
  const copy = await deviceStorage.getItem(name);
  if (!copy || getDashboard()[key]?.data) return;
  const { data }: EndpointSlice = JSON.parse(copy);
  if (!data) return;
  applyTasks(key, { task: { name: "Callback-Handler", callback: ({ oldData }) => ({ data: oldData ?? data }) } });
}

/** The last answer of a key stays on the device, for when there is no connection. */
export function useStoredCopy(key: EndpointKey, name: StoredKey) {
  const isOnline = useOnline();
  const { lastUpdated } = useQuery(DASHBOARD_REDUCER, { key, requiredKey: ["lastUpdated"] });

  const store = useEffectEvent(() => {
    if (connectivity.isOnline())
      deviceStorage.setItem(name, JSON.stringify({ ...getDashboard()[key], loader: false })).catch(reportProblem);
  });
  useEffect(() => {
    if (lastUpdated) store();
  }, [lastUpdated]);

  useEffect(() => {
    if (!isOnline) restore(key, name).catch(() => undefined); // as good as no copy
  }, [key, name, isOnline]);
}
