export const app = {
  comesLater: "This page isn’t ready yet",
  comesLaterHint: "We are still working on it. Everything else is a step back.",
  failed: "The stories can’t be reached right now",
  failedHint: "Pull down to try again.",
  offlineHint: "It loads by itself once the connection is back.",
  noStories: "No Results Found",
  noStory: "Sorry! unable to fetch the story",
  noMenu: "The menu can’t be reached right now",
  noAuthor: "Sorry! unable to fetch the author information",
  refresh: "Refresh",
  close: "Close",
  closeMessage: "Closes this message",
};
