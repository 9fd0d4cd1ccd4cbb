import { showShareLinks } from "../config/podcastShows";
import { lookUp } from "./lookUp";

type SharedItem = { showId: string } | { episodeId: string };

/**
 * Returns the URL of the web page for the show with the title `showTitle`. On phones with the app, the link opens the
 * show or episode in the app.
 */
export function getShowLink(showTitle: string | undefined, item: SharedItem) {
  const url = lookUp(showShareLinks, showTitle?.trim());
  if (!url) return showShareLinks.default ?? "";
  const routeName = "showId" in item ? "PodcastShowDetail" : "PodcastEpisodeDetail";
  return `${url}/?${new URLSearchParams({ routeName, ...item })}`;
}
