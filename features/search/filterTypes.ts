import type { SearchFilters } from "./searchFilters";

/** What a search can be narrowed by. */
export const filterTypes = [
  { name: "author", title: "search:Author", icon: "typewriter|MaterialCommunityIcons" },
  { name: "section", title: "search:Section", icon: "article|MaterialIcons" },
  { name: "dateRange", title: "search:Duration", icon: "date|Fontisto" },
] as const;

export type FilterType = (typeof filterTypes)[number];

/** Year, month and day of the reader's calendar, as the chip writes them. */
const formatDay = (day: Date) => [day.getFullYear(), day.getMonth() + 1, day.getDate()].join("/");

/** What is chosen in a tray, or nothing. */
export function getFilterValue(name: FilterType["name"], filters: SearchFilters) {
  const { startDate, endDate } = filters;
  if (name === "dateRange" && filters.dateRange === "custom" && startDate && endDate)
    return `${formatDay(startDate)} to ${formatDay(endDate)}`;
  return filters[name];
}

/** The filters without what is chosen in a tray. */
export const clearFilter = (name: FilterType["name"], filters: SearchFilters): SearchFilters =>
  name === "dateRange"
    ? { ...filters, dateRange: "", startDate: undefined, endDate: undefined }
    : { ...filters, [name]: "" };
