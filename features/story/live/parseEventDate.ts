const months = "January February March April May June July August September October November December".split(" ");
const weekdays = "Sun Mon Tue Wed Thu Fri Sat".split(" ");
const EVENT_DATE_PATTERN = /^([A-Z][a-z]{2}) (\d{1,2}), (\d{4}) (\d{1,2}):(\d{2})$/;
const INDIA_UTC_OFFSET_MS = 330 * 60_000;

export interface EventDate {
  /** Timestamp in milliseconds. */
  startTime: number;
  /** Hour and minute in Indian time, such as "18:30", regardless of the phone's time zone. */
  time: string;
  /** Date in Indian time, such as "January 04, 2027". */
  longDate: string;
  /** Same format as `Date.toString()` on a device in India. */
  dateString: string;
}

/** Parses an event's start, such as "Jan 04, 2027 18:30". The content service always uses Indian time. */
export function parseEventDate(text: string | undefined): EventDate | null {
  const [, monthAbbreviation = "", day = "", year = "", hour = "", minute = ""] =
    EVENT_DATE_PATTERN.exec(text?.trim() ?? "") ?? [];
  const month = months.findIndex((monthName) => monthName.startsWith(monthAbbreviation));
  if (!monthAbbreviation || month < 0) return null;
  // The UTC fields of this date contain the Indian time.
  const indianDate = new Date(Date.UTC(Number(year), month, Number(day), Number(hour), Number(minute)));
  const time = indianDate.toISOString().slice(11, 16);
  const dayOfMonth = String(indianDate.getUTCDate()).padStart(2, "0");
  const [weekday, monthName = ""] = [weekdays[indianDate.getUTCDay()], months[indianDate.getUTCMonth()]];
  return {
    startTime: indianDate.getTime() - INDIA_UTC_OFFSET_MS,
    time,
    longDate: `${monthName} ${dayOfMonth}, ${indianDate.getUTCFullYear()}`,
    dateString: `${weekday} ${monthName.slice(0, 3)} ${dayOfMonth} ${indianDate.getUTCFullYear()} ${time}:00 GMT+0530 (India Standard Time)`,
  };
}

export const splitSeconds = (seconds: number) => ({
  days: Math.floor(seconds / 86_400),
  hours: Math.floor(seconds / 3600) % 24,
  minutes: Math.floor(seconds / 60) % 60,
  seconds: seconds % 60,
});
