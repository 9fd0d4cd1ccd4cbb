import { useEffect } from "react";

import { reportProblem } from "../../data/reportProblem";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { connectivity } from "../../platform/network/connectivity";
import { clearCaches } from "../../platform/storage/caches";

const LAST_CLEAN_DATE_KEY = "@last_cache_clean_on";
const WEEK_MS = 7 * 86_400_000;

/** Also true if the clock was set back or the saved date is invalid. */
export const isCleaningDue = (lastCleanDate: string | null, now: number) =>
  !(Math.abs(now - Date.parse(lastCleanDate ?? "")) < WEEK_MS);

async function clearCachesIfDue() {
  if (!isCleaningDue(await deviceStorage.getItem(LAST_CLEAN_DATE_KEY), Date.now())) return;
  // While offline, cleared images couldn't be downloaded again.
  if (!(await connectivity.fetchIsOnline())) return;
  await deviceStorage.setItem(LAST_CLEAN_DATE_KEY, new Date().toString());
  await clearCaches();
}

/** Clears the image caches once a week. */
export function useCleanCache() {
  useEffect(() => void clearCachesIfDue().catch(reportProblem), []);
}
