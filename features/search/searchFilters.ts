import dayjs from "dayjs";

/** Labels of the date filter's options. They are in English even if the app is in Hindi. */
export const periodLabels = {
  all: "All",
  pastDay: "Past Day",
  pastWeek: "Past Week",
  pastYear: "Past Year",
  custom: "Custom",
} as const;
export type Period = keyof typeof periodLabels;

/** A filter with an empty string is inactive. */
export interface SearchFilters {
  author: string;
  section: string;
  /** Period in which the stories were published, such as "pastWeek". */
  dateRange: Period | "";
  /** The start and end dates are only used if `dateRange` is "custom". */
  startDate?: Date;
  endDate?: Date;
  language: string;
}

export const noFilters: SearchFilters = { author: "", section: "", dateRange: "", language: "" };

const quote = (value: string) => `"${value.replace(/["\\]/g, "\\$&")}"`;
const toFacetCondition = (facet: string, value: string) => value && `${facet}:${quote(value)}`;
/** Returns the milliseconds since 1970, without the fraction of a second. */
const toTimestamp = (dateTime: dayjs.Dayjs) => dateTime.unix() * 1000;

function toDateCondition({ dateRange, startDate, endDate }: SearchFilters, now: Date) {
  const units = { pastDay: "day", pastWeek: "week", pastYear: "year" } as const;
  if (dateRange === "custom")
    return (
      startDate &&
      endDate &&
      `(publishedDate > ${toTimestamp(dayjs(startDate).startOf("day"))} AND publishedDate < ${toTimestamp(dayjs(endDate).endOf("day"))})`
    );
  if (dateRange === "all" || !dateRange) return "";
  return `publishedDate > ${toTimestamp(dayjs(now).subtract(1, units[dateRange]))}`;
}

/** Converts the filters to the search index's filter syntax. */
export const toFilterExpression = (filters: SearchFilters, now = new Date()) =>
  [
    toFacetCondition("authors", filters.author),
    toFacetCondition("sections", filters.section),
    toDateCondition(filters, now),
    toFacetCondition("language", filters.language),
  ]
    .filter(Boolean)
    .join(" AND ");
