import dayjs from "dayjs";

/** English in both editions. */
export const periods = {
  all: "All",
  pastDay: "Past Day",
  pastWeek: "Past Week",
  pastYear: "Past Year",
  custom: "Custom",
} as const;
export type Period = keyof typeof periods;

/** What a search is narrowed to. An empty text restricts nothing. */
export interface SearchFilters {
  author: string;
  section: string;
  dateRange: Period | "";
  /** Of a period of the reader's own. */
  startDate?: Date;
  endDate?: Date;
  language: string;
}

export const noFilters: SearchFilters = { author: "", section: "", dateRange: "", language: "" };

const quoted = (value: string) => `"${value.replace(/["\\]/g, "\\$&")}"`;
const toFacetCondition = (facet: string, value: string) => value && `${facet}:${quoted(value)}`;
/** Whole seconds, in the milliseconds that the index counts. */
const time = (day: dayjs.Dayjs) => day.unix() * 1000;

function toDateCondition({ dateRange, startDate, endDate }: SearchFilters, now: Date) {
  const since = { pastDay: "day", pastWeek: "week", pastYear: "year" } as const;
  if (dateRange === "custom")
    return (
      startDate &&
      endDate &&
      `(publishedDate > ${time(dayjs(startDate).startOf("day"))} AND publishedDate < ${time(dayjs(endDate).endOf("day"))})`
    );
  if (dateRange === "all" || !dateRange) return "";
  return `publishedDate > ${time(dayjs(now).subtract(1, since[dateRange]))}`;
}

/** The filters in the language of the index. */
export const toFilterExpression = (filters: SearchFilters, now = new Date()) =>
  [
    toFacetCondition("authors", filters.author),
    toFacetCondition("sections", filters.section),
    toDateCondition(filters, now),
    toFacetCondition("language", filters.language),
  ]
    .filter(Boolean)
    .join(" AND ");
