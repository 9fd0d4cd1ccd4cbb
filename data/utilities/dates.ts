import dayjs, { type Dayjs } from "dayjs";
import relativeTime from "dayjs/plugin/relativeTime";

import type { TimeStamp } from "../records/story";

dayjs.extend(relativeTime);

type MaybeDate = TimeStamp | Date | null | undefined;

const FULL_DATE_FORMAT = "DD MMM, YYYY";

function parseDate(date: MaybeDate) {
  const day = date ? dayjs(date) : null;
  return day?.isValid() ? day : null;
}

/** Replaces `isSame` of dayjs, which is too slow for lists that call this for every row. */
const isSameDay = (day: Dayjs, otherDay: Dayjs) =>
  day.date() === otherDay.date() && day.month() === otherDay.month() && day.year() === otherDay.year();

/** Treats future dates as now, because the clock of the phone may be slow. */
const formatTimeAgo = (day: Dayjs, now: Dayjs) => (day.isAfter(now) ? now : day).from(now);

/**
 * Formats a date, e.g. "2 hours ago", "Yesterday" or "Mar 05". Omits the current year, unless `shouldShowYear` is true.
 */
export function formatDate(date: MaybeDate, shouldShowYear = false, now: TimeStamp = Date.now()) {
  const day = parseDate(date);
  if (!day) return null;
  const today = dayjs(now);
  if (isSameDay(day, today)) return formatTimeAgo(day, today);
  if (isSameDay(day, today.subtract(1, "day"))) return "Yesterday";
  return day.format(!shouldShowYear && day.year() === today.year() ? "MMM DD" : FULL_DATE_FORMAT);
}

interface DateOptions {
  date?: MaybeDate;
  /** Format of dates that aren't in the current year. Dates in the current year only show month and day. */
  format?: string | null;
  /** Shows a date of today as relative time: "4 hours ago". */
  showTodayText?: boolean;
}

export function formatDateWithGivenFormat(
  { date, format = "MMM DD, YYYY", showTodayText = false }: DateOptions,
  now: TimeStamp = Date.now(),
) {
  const day = parseDate(date);
  if (!day) return null;
  if (showTodayText && day.isSame(now, "day")) return formatTimeAgo(day, dayjs(now));
  return day.format(day.isSame(now, "year") ? "MMM DD" : format || FULL_DATE_FORMAT);
}

export function formatLiveBlogDate(date: MaybeDate, now: TimeStamp = Date.now()) {
  const day = parseDate(date);
  return {
    formatedTime: day?.format("hh:mm A") ?? "",
    formatedDate: day?.format(FULL_DATE_FORMAT) ?? "",
    showDate: !day?.isSame(now, "day"),
  };
}
