export const search = {
  Author: "Author",
  Section: "Section",
  Duration: "Duration",
  Apply: "Apply",
  Search: "Search",
  Filter: "Filter",
  Clear: "Clear Filter",
  Reset: "Reset",
  ClearRecent: "Clear All",
  RecentSearch: "Recent Search",
};
