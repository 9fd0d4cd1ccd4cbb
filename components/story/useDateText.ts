import { useSyncExternalStore } from "react";

import type { TimeStamp } from "../../data/records/story";
import { formatDate } from "../../data/utilities/dates";

const readers = new Set<() => void>();
let clock: ReturnType<typeof setInterval> | undefined;

/** One clock for all dates on the screen. */
function everyMinute(reader: () => void) {
  readers.add(reader);
  clock ??= setInterval(() => readers.forEach((tell) => tell()), 60_000);
  return () => {
    readers.delete(reader);
    if (readers.size) return;
    clearInterval(clock);
    clock = undefined;
  };
}

/** A text that depends on the time, for as long as it is true. */
export const useTimeText = (read: () => string) => useSyncExternalStore(everyMinute, read);

/** "5 minutes ago". */
export const useDateText = (date: TimeStamp | undefined, isFull = false) =>
  useTimeText(() => formatDate(date, isFull) ?? "");
