import dayjs, { type Dayjs } from "dayjs";
import relativeTime from "dayjs/plugin/relativeTime";

import type { TimeStamp } from "../records/story";

dayjs.extend(relativeTime);

type MaybeDate = TimeStamp | Date | null | undefined;

const FULL_DATE_FORMAT = "DD MMM, YYYY";

function parseDate(date: MaybeDate) {
  const parsedDate = date ? dayjs(date) : null;
  return parsedDate?.isValid() ? parsedDate : null;
}

/** Replaces `isSame` of dayjs, which is too slow for lists that call this for every row. */
const isSameDay = (date: Dayjs, otherDate: Dayjs) =>
  date.date() === otherDate.date() && date.month() === otherDate.month() && date.year() === otherDate.year();

/** Treats future dates as now, because the clock of the phone may be slow. */
const formatTimeAgo = (date: Dayjs, now: Dayjs) => (date.isAfter(now) ? now : date).from(now);

/**
 * Formats a date, e.g. "2 hours ago", "Yesterday" or "Mar 05". Omits the current year, unless `shouldShowYear` is true.
 */
export function formatDate(date: MaybeDate, shouldShowYear = false, now: TimeStamp = Date.now()) {
  const parsedDate = parseDate(date);
  if (!parsedDate) return null;
  const currentTime = dayjs(now);
  if (isSameDay(parsedDate, currentTime)) return formatTimeAgo(parsedDate, currentTime);
  if (isSameDay(parsedDate, currentTime.subtract(1, "day"))) return "Yesterday";
  return parsedDate.format(!shouldShowYear && parsedDate.year() === currentTime.year() ? "MMM DD" : FULL_DATE_FORMAT);
}

interface DateOptions {
  date?: MaybeDate;
  /** Format of dates that aren't in the current year. */
  format?: string | null;
  /** If the date is today, shows a relative time such as "4 hours ago". */
  showTodayText?: boolean;
}

/** Formats dates of the current year as "Mar 05", and all other dates with the given format. */
export function formatDateWithGivenFormat(
  { date, format = "MMM DD, YYYY", showTodayText = false }: DateOptions,
  now: TimeStamp = Date.now(),
) {
  const parsedDate = parseDate(date);
  if (!parsedDate) return null;
  if (showTodayText && parsedDate.isSame(now, "day")) return formatTimeAgo(parsedDate, dayjs(now));
  return parsedDate.format(parsedDate.isSame(now, "year") ? "MMM DD" : format || FULL_DATE_FORMAT);
}

export function formatLiveBlogDate(date: MaybeDate, now: TimeStamp = Date.now()) {
  const parsedDate = parseDate(date);
  return {
    formatedTime: parsedDate?.format("hh:mm A") ?? "",
    formatedDate: parsedDate?.format(FULL_DATE_FORMAT) ?? "",
    showDate: !parsedDate?.isSame(now, "day"),
  };
}
