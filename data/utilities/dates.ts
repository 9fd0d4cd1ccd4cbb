import dayjs from "dayjs";
import relativeTime from "dayjs/plugin/relativeTime";

import type { TimeStamp } from "../records/story";

dayjs.extend(relativeTime);
dayjs.locale(
  {
    name: "hi",
    formats: {},
    months: "जनवरी फरवरी मार्च अप्रैल मई जून जुलाई अगस्त सितंबर अक्टूबर नवंबर दिसंबर".split(" "),
    relativeTime: {
      future: "%s में",
      past: "%s पहले",
      s: "कुछ पल",
      m: "1 मिनट",
      mm: "%d मिनट",
      h: "1 घंटा",
      hh: "%d घंटे",
      d: "1 दिन",
      dd: "%d दिन",
      M: "1 महीना",
      MM: "%d महीने",
      y: "1 साल",
      yy: "%d साल",
    },
  },
  undefined,
  true,
);

type MaybeDate = TimeStamp | Date | null | undefined;

const DAY_AND_YEAR = "DD MMM, YYYY";
/** How a date of this year reads, and one in full. */
const forms = { en: { short: "MMM DD", full: DAY_AND_YEAR }, hi: { short: "D MMMM", full: "D MMMM YYYY" } };

function read(date: MaybeDate) {
  const day = date ? dayjs(date) : null;
  return day?.isValid() ? day : null;
}

export function formatDate(
  date: MaybeDate,
  isFull = false,
  now: TimeStamp = Date.now(),
  language: keyof typeof forms = "en",
) {
  const day = read(date)?.locale(language);
  if (!day) return null;
  if (day.isSame(now, "day")) return day.from(now);
  if (day.isSame(dayjs(now).subtract(1, "day"), "day")) return language === "hi" ? "कल" : "Yesterday";
  return day.format(forms[language][!isFull && day.isSame(now, "year") ? "short" : "full"]);
}

interface DateOptions {
  date?: MaybeDate;
  /** For dates of other years; those of this year show month and day. */
  format?: string | null;
  showTodayText?: boolean;
}

export function formatDateWithGivenFormat(
  { date, format = "MMM DD, YYYY", showTodayText = false }: DateOptions,
  now: TimeStamp = Date.now(),
) {
  const day = read(date);
  if (!day) return null;
  if (showTodayText && day.isSame(now, "day")) return day.from(now);
  return day.format(day.isSame(now, "year") ? "MMM DD" : format || DAY_AND_YEAR);
}

export function formatLiveBlogDate(date: MaybeDate, now: TimeStamp = Date.now()) {
  const day = read(date);
  return {
    formatedTime: day?.format("hh:mm A") ?? "",
    formatedDate: day?.format(DAY_AND_YEAR) ?? "",
    showDate: !day?.isSame(now, "day"),
  };
}
