import { showShareLinks } from "../config/podcastShows";
import { lookUp } from "./lookUp";

type SharedItem = { showId: string } | { episodeId: string };

/** Returns the link with which users share a podcast show or one of its episodes. */
export function getShowLink(showTitle: string | undefined, item: SharedItem) {
  const url = lookUp(showShareLinks, showTitle?.trim());
  if (!url) return showShareLinks.default ?? "";
  // The link opens the web page of the show. On phones with the app, it opens the show or episode in the app.
  const routeName = "showId" in item ? "PodcastShowDetail" : "PodcastEpisodeDetail";
  return `${url}/?${new URLSearchParams({ routeName, ...item })}`;
}
