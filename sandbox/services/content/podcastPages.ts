import { podcastShowSlugs } from "../../../data/config/outlet";
import type { PodcastShow } from "../../../data/records/podcast";
import { allEpisodes, shows, type SampleEpisode } from "../../content/podcasts";
import type { SandboxState } from "../../sandboxState";
import type { ServiceRequest, Routes } from "../../server/service";
import { createPageHandler } from "./pages";

const allShows = Object.values(shows);
const getShowPath = ({ title }: PodcastShow) => `/podcast/${podcastShowSlugs[title as keyof typeof podcastShowSlugs]}`;
const getLanguage = (item?: { lang?: string }) => (item?.lang === "hi" ? "hi" : "en");

/** Podcast pages of the website. Users without the app see them when they open a shared link. */
export function podcastPages({ settings }: SandboxState): Routes {
  const renderPlayer = ({ id, hasNoAudio }: SampleEpisode) =>
    hasNoAudio
      ? ""
      : `<p><audio controls preload="none" src="${settings.ACAST_BASE_URL}episodes/${id}.wav"></audio></p>`;

  const handlePodcastPage = ({ params, query }: ServiceRequest) => {
    const episode = allEpisodes.find(({ id }) => id === query.episodeId);
    if (episode)
      return createPageHandler(episode.title, `${renderPlayer(episode)}${episode.summary}`, getLanguage(episode))();

    const requestedShow = allShows.find((show) => getShowPath(show) === `/podcast/${params.show}`);
    const episodes = allEpisodes.filter(({ showId }) => showId === requestedShow?.id).slice(0, 20);
    const episodesHtml = episodes.map((item) => `<h2>${item.title}</h2><p>${item.subtitle}</p>${renderPlayer(item)}`);
    if (requestedShow)
      return createPageHandler(
        requestedShow.title,
        `<p>${requestedShow.summary ?? ""}</p>${episodesHtml.join("")}`,
        getLanguage(requestedShow),
      )();

    const podcastListHtml = allShows.map(
      (show) => `<h2><a href="${getShowPath(show)}">${show.title}</a></h2><p>${show.summary ?? ""}</p>`,
    );
    return createPageHandler("Podcasts", podcastListHtml.join(""))();
  };
  return Object.fromEntries(
    ["", "/", "/:show", "/:show/"].map((suffix) => [`GET /podcast${suffix}`, handlePodcastPage]),
  );
}
