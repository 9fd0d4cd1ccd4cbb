import { showPages } from "../../../data/config/outlet";
import type { PodcastShow } from "../../../data/records/podcast";
import { allEpisodes, shows, type WrittenEpisode } from "../../content/podcasts";
import type { SandboxState } from "../../sandboxState";
import type { Call, Routes } from "../../server/service";
import { createPageHandler } from "./pages";

const allShows = Object.values(shows);
const getShowPath = ({ title }: PodcastShow) => `/podcast/${showPages[title as keyof typeof showPages]}`;
const getLanguage = (item?: { lang?: string }) => (item?.lang === "hi" ? "hi" : "en");

/** Podcast pages of the website. Shared links open them on devices without the app. */
export function podcastPages({ settings }: SandboxState): Routes {
  const renderPlayer = ({ id, isSilent }: WrittenEpisode) =>
    isSilent ? "" : `<p><audio controls preload="none" src="${settings.ACAST_BASE_URL}episodes/${id}.wav"></audio></p>`;

  const showPage = ({ params, query }: Call) => {
    const episode = allEpisodes.find(({ id }) => id === query.episodeId);
    if (episode)
      return createPageHandler(episode.title, `${renderPlayer(episode)}${episode.summary}`, getLanguage(episode))();

    const show = allShows.find((each) => getShowPath(each) === `/podcast/${params.show}`);
    const episodes = allEpisodes.filter(({ showId }) => showId === show?.id).slice(0, 20);
    const list = episodes.map((each) => `<h2>${each.title}</h2><p>${each.subtitle}</p>${renderPlayer(each)}`);
    if (show) return createPageHandler(show.title, `<p>${show.summary ?? ""}</p>${list.join("")}`, getLanguage(show))();

    const links = allShows.map(
      (each) => `<h2><a href="${getShowPath(each)}">${each.title}</a></h2><p>${each.summary ?? ""}</p>`,
    );
    return createPageHandler("Podcasts", links.join(""))();
  };
  return Object.fromEntries(["", "/", "/:show", "/:show/"].map((suffix) => [`GET /podcast${suffix}`, showPage]));
}
