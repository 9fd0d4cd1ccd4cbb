import type { SearchFilters } from "./searchFilters";

export const filterTypes = [
  { name: "author", title: "search:Author", icon: "typewriter|MaterialCommunityIcons" },
  { name: "section", title: "search:Section", icon: "article|MaterialIcons" },
  { name: "dateRange", title: "search:Duration", icon: "date|Fontisto" },
] as const;

export type FilterType = (typeof filterTypes)[number];

/** Formats a date for the filter chip. */
const formatDay = (day: Date) => [day.getFullYear(), day.getMonth() + 1, day.getDate()].join("/");

/** Returns the text of an active filter, or an empty string. */
export function getFilterValue(name: FilterType["name"], filters: SearchFilters) {
  const { startDate, endDate } = filters;
  if (name === "dateRange" && filters.dateRange === "custom" && startDate && endDate)
    return `${formatDay(startDate)} to ${formatDay(endDate)}`;
  return filters[name];
}

export const clearFilter = (name: FilterType["name"], filters: SearchFilters): SearchFilters =>
  name === "dateRange"
    ? { ...filters, dateRange: "", startDate: undefined, endDate: undefined }
    : { ...filters, [name]: "" };
