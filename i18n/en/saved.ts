export const saved = {
  Saved: "Saved",
  RecentlyRead: "Recently Read",
  Downloads: "Downloads",
};
