import type { PodcastEpisode, PodcastShow } from "../../../data/records/podcast";
import type { TokenUser } from "../../accounts";
import { allEpisodes, shows, type WrittenEpisode } from "../../content/podcasts";
import { siteAddress } from "../../content/site";
import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type ServiceModule } from "../../server/service";
import { publicRoutes, authenticatedRoutes, filterByName, paginate, ApiError } from "./profileRoutes";

const allShows: readonly PodcastShow[] = Object.values(shows);
const filterByLanguage = <T extends { lang?: string }>(list: readonly T[], language?: string) =>
  list.filter(({ lang }) => lang === (language || "en"));

const getImageUrl = ({ settings }: SandboxState, key?: string) => key && `${settings.S3_BASE_URL}${key}`;

export function findEpisode(id: unknown): WrittenEpisode {
  const episode = allEpisodes.find((each) => each.id === id);
  if (!episode) throw new ApiError("Episode not found");
  return episode;
}

/** An episode as one reader gets it, or a guest. */
export function createEpisodeMapper(state: SandboxState, reader: TokenUser | null) {
  const heard = reader && state.listening.get(reader).history;
  return ({ isSilent, ...episode }: WrittenEpisode): PodcastEpisode => ({
    ...episode,
    summary: episode.summary?.replaceAll(siteAddress, state.settings.BASE_URL ?? ""),
    cover: getImageUrl(state, episode.cover),
    showCover: getImageUrl(state, episode.showCover),
    streamurl: isSilent ? "" : `${state.settings.ACAST_BASE_URL}episodes/${episode.id}.wav`,
    duration_played: heard?.get(episode.id)?.duration_played ?? 0,
    is_marked: heard?.get(episode.id)?.is_marked ?? false,
  });
}

const createShowMapper = (state: SandboxState, reader: TokenUser | null) => (show: PodcastShow) => ({
  ...show,
  cover: getImageUrl(state, show.cover),
  is_followed: Boolean(reader && state.follows.get(reader.id)?.has(`show ${show.id}`)),
});

function createRoutes(state: SandboxState) {
  const catalogue = publicRoutes(state, true, {
    "GET /api/podcast-show/": ({ query }, reader) => {
      const listed = filterByName(filterByLanguage(allShows, query.lang), query, ({ title = "" }) => title);
      return { data: paginate(listed.map(createShowMapper(state, reader)), query) };
    },
    "GET /api/podcast-show/:id": ({ params }, reader) => {
      const show = allShows.find(({ id }) => id === params.id);
      if (!show) throw new ApiError("Show not found");
      return { data: createShowMapper(state, reader)(show) };
    },
    "GET /api/podcast-episode/": ({ query }, reader) => {
      const page = paginate(filterByLanguage(allEpisodes, query.lang), query);
      return { data: { ...page, items: page.items.map(createEpisodeMapper(state, reader)) } };
    },
    "GET /api/podcast-episode/episode/:id": ({ params }, reader) => ({
      data: createEpisodeMapper(state, reader)(findEpisode(params.id)),
    }),
    "GET /api/podcast-episode/:showId/episodes": ({ params, query }, reader) => {
      const page = paginate(
        allEpisodes.filter(({ showId }) => showId === params.showId),
        query,
      );
      return { data: { ...page, items: page.items.map(createEpisodeMapper(state, reader)) } };
    },
  });

  const invitations = authenticatedRoutes(state, true, {
    "POST /api/podcast-show-followed/invite": ({ body }, reader) => {
      const { name, email } = toPlainObject(body);
      if (!toText(name) || !toText(email).includes("@"))
        throw new ApiError("Please enter your friend's name and email address");
      const link = `${state.settings.BASE_URL}/podcast`;
      state.emails.push({
        to: toText(email),
        subject: `${toText(name)}, ${reader.name} is listening. Come along!`,
        link,
      });
      return { data: { name: toText(name), email: toText(email) }, message: "Invitation sent" };
    },
  });

  return { ...catalogue, ...invitations };
}

/** The shows with their episodes, and the invitations to them. */
export const podcasts: ServiceModule = { createRoutes };
