import { useEffect } from "react";

import { reportProblem } from "../../data/reportProblem";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { connectivity } from "../../platform/network/connectivity";
import { clearCaches } from "../../platform/storage/caches";

const KEY = "@last_cache_clean_on";
const WEEK_MS = 7 * 86_400_000;

/** Also true if the clock was set back or the saved date is invalid. */
export const isCleaningDue = (last: string | null, now: number) => !(Math.abs(now - Date.parse(last ?? "")) < WEEK_MS);

async function clean() {
  if (!isCleaningDue(await deviceStorage.getItem(KEY), Date.now())) return;
  // Offline, the images couldn't be loaded again.
  if (!(await connectivity.fetchIsOnline())) return;
  await deviceStorage.setItem(KEY, new Date().toString());
  await clearCaches();
}

/** Clears the image caches once a week. */
export function useCleanCache() {
  useEffect(() => void clean().catch(reportProblem), []);
}
