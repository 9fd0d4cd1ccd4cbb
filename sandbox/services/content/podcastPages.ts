import { showPages } from "../../../data/config/outlet";
import type { PodcastShow } from "../../../data/records/podcast";
import { allEpisodes, shows, type WrittenEpisode } from "../../content/podcasts";
import type { SandboxState } from "../../sandboxState";
import type { Call, Routes } from "../../server/service";
import { page } from "./pages";

const allShows = Object.values(shows);
const getShowPath = ({ title }: PodcastShow) => `/podcast/${showPages[title as keyof typeof showPages]}`;
const language = (of?: { lang?: string }) => (of?.lang === "hi" ? "hi" : "en");

/** Shows and episodes as the outlet's website presents them, where shared links lead those without the app. */
export function podcastPages({ settings }: SandboxState): Routes {
  const player = ({ id, isSilent }: WrittenEpisode) =>
    isSilent ? "" : `<p><audio controls preload="none" src="${settings.ACAST_BASE_URL}episodes/${id}.wav"></audio></p>`;

  const showPage = ({ params, query }: Call) => {
    const episode = allEpisodes.find(({ id }) => id === query.episodeId);
    if (episode) return page(episode.title, `${player(episode)}${episode.summary}`, language(episode))();

    const show = allShows.find((each) => getShowPath(each) === `/podcast/${params.show}`);
    const listed = allEpisodes.filter(({ showId }) => showId === show?.id).slice(0, 20);
    const list = listed.map((each) => `<h2>${each.title}</h2><p>${each.subtitle}</p>${player(each)}`);
    if (show) return page(show.title, `<p>${show.summary ?? ""}</p>${list.join("")}`, language(show))();

    const links = allShows.map(
      (each) => `<h2><a href="${getShowPath(each)}">${each.title}</a></h2><p>${each.summary ?? ""}</p>`,
    );
    return page("Podcasts", links.join(""))();
  };
  return Object.fromEntries(["", "/", "/:show", "/:show/"].map((end) => [`GET /podcast${end}`, showPage]));
}
