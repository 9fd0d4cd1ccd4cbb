import type { PodcastEpisode, PodcastShow } from "../../../data/records/podcast";
import type { Bearer } from "../../accounts";
import { allEpisodes, shows, type WrittenEpisode } from "../../content/podcasts";
import { siteAddress } from "../../content/site";
import { fields, text, type Part } from "../../server/service";
import type { World } from "../../world";
import { forEveryone, forReaders, found, pageOf, Refusal } from "./answers";

const allShows: readonly PodcastShow[] = Object.values(shows);
const inEdition = <T extends { lang?: string }>(list: readonly T[], language?: string) =>
  list.filter(({ lang }) => lang === (language || "en"));

const pictureAt = ({ settings }: World, key?: string) => key && `${settings.S3_BASE_URL}${key}`;

export function episodeOf(id: unknown): WrittenEpisode {
  const episode = allEpisodes.find((each) => each.id === id);
  if (!episode) throw new Refusal("Episode not found");
  return episode;
}

/** An episode as one reader gets it, or a guest. */
export function episodeFor(world: World, reader: Bearer | null) {
  const heard = reader && world.listening.of(reader).heard;
  return ({ isSilent, ...episode }: WrittenEpisode): PodcastEpisode => ({
    ...episode,
    summary: episode.summary?.replaceAll(siteAddress, world.settings.BASE_URL ?? ""),
    cover: pictureAt(world, episode.cover),
    showCover: pictureAt(world, episode.showCover),
    streamurl: isSilent ? "" : `${world.settings.ACAST_BASE_URL}episodes/${episode.id}.wav`,
    duration_played: heard?.get(episode.id)?.duration_played ?? 0,
    is_marked: heard?.get(episode.id)?.is_marked ?? false,
  });
}

const showFor = (world: World, reader: Bearer | null) => (show: PodcastShow) => ({
  ...show,
  cover: pictureAt(world, show.cover),
  is_followed: Boolean(reader && world.follows.get(reader.id)?.has(`show ${show.id}`)),
});

function open(world: World) {
  const catalogue = forEveryone(world, true, {
    "GET /api/podcast-show/": ({ query }, reader) => {
      const listed = found(inEdition(allShows, query.lang), query, ({ title = "" }) => title);
      return { data: pageOf(listed.map(showFor(world, reader)), query) };
    },
    "GET /api/podcast-show/:id": ({ params }, reader) => {
      const show = allShows.find(({ id }) => id === params.id);
      if (!show) throw new Refusal("Show not found");
      return { data: showFor(world, reader)(show) };
    },
    "GET /api/podcast-episode/": ({ query }, reader) => {
      const page = pageOf(inEdition(allEpisodes, query.lang), query);
      return { data: { ...page, items: page.items.map(episodeFor(world, reader)) } };
    },
    "GET /api/podcast-episode/episode/:id": ({ params }, reader) => ({
      data: episodeFor(world, reader)(episodeOf(params.id)),
    }),
    "GET /api/podcast-episode/:showId/episodes": ({ params, query }, reader) => {
      const page = pageOf(
        allEpisodes.filter(({ showId }) => showId === params.showId),
        query,
      );
      return { data: { ...page, items: page.items.map(episodeFor(world, reader)) } };
    },
  });

  const invitations = forReaders(world, true, {
    "POST /api/podcast-show-followed/invite": ({ body }, reader) => {
      const { name, email } = fields(body);
      if (!text(name) || !text(email).includes("@"))
        throw new Refusal("Please enter your friend's name and email address");
      const link = `${world.settings.BASE_URL}/podcast`;
      world.letters.push({ to: text(email), subject: `${text(name)}, ${reader.name} is listening. Come along!`, link });
      return { data: { name: text(name), email: text(email) }, message: "Invitation sent" };
    },
  });

  return { ...catalogue, ...invitations };
}

/** The shows with their episodes, and the invitations to them. */
export const podcasts: Part = { open };
