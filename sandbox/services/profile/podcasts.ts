/*
 * Serves the catalogue of shows and episodes, and sends invitations to listen. The catalogue
 * itself is fixed sample content, and mappers add what depends on the state: URLs from the
 * settings, playback progress and followed shows. List handlers filter first and page afterwards,
 * so `count` and `next_page` describe the matching items. The episode lookup and mapper are
 * exported because the queue and history build their rows with them.
 */
import type { PodcastEpisode, PodcastShow } from "../../../data/records/podcast";
import type { UserIdentity } from "../../accounts";
import { allEpisodes, shows, type SampleEpisode } from "../../content/podcasts";
import { siteUrl } from "../../content/site";
import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type ServiceModule } from "../../server/service";
import { publicRoutes, authenticatedRoutes, filterByName, paginate, ApiError } from "./profileRoutes";

const allShows: readonly PodcastShow[] = Object.values(shows);
/**
 * Without a language, only English items match. Items that have no `lang` are left out in either
 * case.
 */
const filterByLanguage = <T extends { lang?: string }>(list: readonly T[], language?: string) =>
  list.filter(({ lang }) => lang === (language || "en"));

/**
 * Joins the two parts without a separator, so the slash has to come from the setting or the key.
 * An undefined key stays undefined.
 */
const getImageUrl = ({ settings }: SandboxState, key?: string) => key && `${settings.S3_BASE_URL}${key}`;

/**
 * Takes `unknown` so that handlers can pass values from a request body unchecked. The comparison
 * is strict, so a value of another type counts as not found. Call it inside a handler, where
 * `toRoutes` turns the error into a response.
 */
export function findEpisode(id: unknown): SampleEpisode {
  const episode = allEpisodes.find((item) => item.id === id);
  if (!episode) throw new ApiError("Episode not found");
  return episode;
}

/** Creates a function that adds URLs and the user's progress to an episode. */
export function createEpisodeMapper(state: SandboxState, user: UserIdentity | null) {
  // The user's history map itself, not a copy. For guests it is null, so the mapper falls back to
  // position 0 and unmarked.
  const history = user && state.podcastListening.get(user).history;
  // Taking `hasNoAudio` out of the episode keeps this internal flag out of the response. It only
  // decides whether there is a stream URL.
  return ({ hasNoAudio, ...episode }: SampleEpisode): PodcastEpisode => ({
    ...episode,
    summary: episode.summary?.replaceAll(siteUrl, state.settings.BASE_URL ?? ""),
    cover: getImageUrl(state, episode.cover),
    showCover: getImageUrl(state, episode.showCover),
    streamurl: hasNoAudio ? "" : `${state.settings.ACAST_BASE_URL}episodes/${episode.id}.wav`,
    duration_played: history?.get(episode.id)?.duration_played ?? 0,
    is_marked: history?.get(episode.id)?.is_marked ?? false,
  });
}

/** Creates a function that adds a podcast's image URL, and whether the user follows the podcast. */
const createPodcastShowMapper = (state: SandboxState, user: UserIdentity | null) => (show: PodcastShow) => ({
  ...show,
  cover: getImageUrl(state, show.cover),
  is_followed: Boolean(user && state.follows.get(user.id)?.has(`show ${show.id}`)),
});

function createRoutes(state: SandboxState) {
  const catalogueRoutes = publicRoutes(state, true, {
    "GET /api/podcast-show/": ({ query }, user) => {
      // A show without a title counts as having an empty one, so it disappears as soon as the user
      // searches for something.
      const matchingShows = filterByName(filterByLanguage(allShows, query.lang), query, ({ title = "" }) => title);
      return { data: paginate(matchingShows.map(createPodcastShowMapper(state, user)), query) };
    },
    "GET /api/podcast-show/:id": ({ params }, user) => {
      const show = allShows.find(({ id }) => id === params.id);
      if (!show) throw new ApiError("Show not found");
      return { data: createPodcastShowMapper(state, user)(show) };
    },
    "GET /api/podcast-episode/": ({ query }, user) => {
      const page = paginate(filterByLanguage(allEpisodes, query.lang), query);
      return { data: { ...page, items: page.items.map(createEpisodeMapper(state, user)) } };
    },
    "GET /api/podcast-episode/episode/:id": ({ params }, user) => ({
      data: createEpisodeMapper(state, user)(findEpisode(params.id)),
    }),
    "GET /api/podcast-episode/:showId/episodes": ({ params, query }, user) => {
      // Lists the show's episodes in any language, unlike the general episode list. An unknown
      // show gives an empty page, not an error.
      const page = paginate(
        allEpisodes.filter(({ showId }) => showId === params.showId),
        query,
      );
      return { data: { ...page, items: page.items.map(createEpisodeMapper(state, user)) } };
    },
  });

  // Kept apart from the catalogue because guests can browse, but an invitation needs a logged-in
  // user, whose name appears in the subject.
  const invitationRoutes = authenticatedRoutes(state, true, {
    "POST /api/podcast-show-followed/invite": ({ body }, user) => {
      const { name, email } = toPlainObject(body);
      if (!toText(name) || !toText(email).includes("@"))
        throw new ApiError("Please enter your friend's name and email address");
      const link = `${state.settings.BASE_URL}/podcast`;
      state.emails.push({
        to: toText(email),
        subject: `${toText(name)}, ${user.name} is listening. Come along!`,
        link,
      });
      return { data: { name: toText(name), email: toText(email) }, message: "Invitation sent" };
    },
  });

  // No route occurs in both objects, so the order of the spreads doesn't matter. With a shared
  // key, the second would win.
  return { ...catalogueRoutes, ...invitationRoutes };
}

/** Podcast shows and episodes, and the emails with which users invite friends to listen. */
export const podcastsModule: ServiceModule = { createRoutes };
