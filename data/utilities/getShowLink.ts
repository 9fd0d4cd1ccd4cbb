import { showShareLinks } from "../config/podcastShows";
import { lookUp } from "./lookUp";

type SharedItem = { showId: string } | { episodeId: string };

/** The page of a show on the website, which opens the show or one of its episodes in the app. */
export function getShowLink(showTitle: string | undefined, item: SharedItem) {
  const url = lookUp(showShareLinks, showTitle?.trim());
  if (!url) return showShareLinks.default ?? "";
  const routeName = "showId" in item ? "PodcastShowDetail" : "PodcastEpisodeDetail";
  return `${url}/?${new URLSearchParams({ routeName, ...item })}`;
}
