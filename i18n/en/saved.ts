export const saved = {
  Saved: "Saved",
  RecentlyRead: "Recently Read",
  Downloads: "Downloads",
  tabHint: "takes you to the {{title}}",
  failed: "Your stories can’t be reached right now",
  nothingKept: "What you save and read is kept on this phone for times like this. So far there is nothing.",
  removingSaved: "Removing story from Saved",
  removingRead: "Removing story from Recently read",
  notSaved: "The story couldn’t be saved. Please try again.",
  notRemoved: "The story couldn’t be removed. Please try again.",
};
