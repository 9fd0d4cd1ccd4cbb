import { randomUUID } from "node:crypto";

import type { Bearer } from "../../accounts";
import { allEpisodes } from "../../content/podcasts";
import { fields, type Part } from "../../server/service";
import type { World } from "../../world";
import { forReaders, pageOf, Refusal } from "./answers";
import { episodeFor, episodeOf } from "./podcasts";

/** What one reader queued and heard. */
class Listener {
  /** The queue: ids of rows, by the id of the episode. */
  queue = new Map<string, string>();
  /** By the id of the episode, the latest at the end. */
  heard = new Map<string, { id: string; duration_played: number; is_marked: boolean }>();
  lastPlayed = "";

  add(episodeId: string) {
    this.queue.set(episodeId, randomUUID());
  }

  /** Episodes that the new order leaves out stay behind the others. */
  reorder(episodeIds: readonly unknown[]) {
    const place = (id: string) => (episodeIds.includes(id) ? episodeIds.indexOf(id) : episodeIds.length);
    this.queue = new Map([...this.queue].sort(([a], [b]) => place(a) - place(b)));
  }

  /** What is heard moves to the end; a mark alone leaves the episode where it is. */
  hear(episodeId: string, change: { duration_played?: number; is_marked?: boolean }, moves = true) {
    const known = this.heard.get(episodeId) ?? { id: randomUUID(), duration_played: 0, is_marked: false };
    if (moves) this.heard.delete(episodeId);
    this.heard.set(episodeId, { ...known, ...change });
  }
}

export const createListening = () => {
  const listeners = new Map<number, Listener>();
  return {
    of({ id }: Pick<Bearer, "id">) {
      const listener = listeners.get(id) ?? new Listener();
      listeners.set(id, listener);
      return listener;
    },
  };
};

function open(world: World) {
  const { listening } = world;

  const row = (reader: Bearer, episodeId: string) => {
    const { queue, lastPlayed } = listening.of(reader);
    return {
      ...episodeFor(world, reader)(episodeOf(episodeId)),
      id: queue.get(episodeId) ?? `played-${episodeId}`,
      episode_id: episodeId,
      order_number: [...queue.keys()].indexOf(episodeId) + 1,
      last_played: episodeId === lastPlayed,
    };
  };
  const queueOf = (reader: Bearer) => [...listening.of(reader).queue.keys()].map((id) => row(reader, id));

  const heardRow = (reader: Bearer, episodeId: string) => ({
    ...episodeFor(world, reader)(episodeOf(episodeId)),
    ...listening.of(reader).heard.get(episodeId),
    episode_id: episodeId,
  });

  return forReaders(world, true, {
    "GET /api/podcast-playlist/": (_, reader) => ({ data: queueOf(reader) }),
    "POST /api/podcast-playlist/": ({ body }, reader) => {
      const { id } = episodeOf(fields(body).episode_id);
      if (listening.of(reader).queue.has(id))
        throw new Refusal("Podcast Playlist already exists", 400, row(reader, id));
      listening.of(reader).add(id);
      return { data: row(reader, id), message: "Episode added to queue" };
    },
    "PUT /api/podcast-playlist/queue": ({ body }, reader) => {
      const { episode_id: order } = fields(body);
      if (!Array.isArray(order)) throw new Refusal("episode_id must list the episodes");
      listening.of(reader).reorder(order);
      return { data: queueOf(reader), message: "Queue updated" };
    },
    "DELETE /api/podcast-playlist/": (_, reader) => {
      listening.of(reader).queue.clear();
      return { data: {}, message: "Queue cleared" };
    },
    "DELETE /api/podcast-playlist/:id": ({ params }, reader) => {
      const { id } = episodeOf(params.id);
      if (!listening.of(reader).queue.delete(id)) throw new Refusal("Episode is not in the queue");
      return { data: {}, message: "Episode removed from queue" };
    },

    "GET /api/podcast-playlist/last": (_, reader) => {
      const { lastPlayed } = listening.of(reader);
      return { data: lastPlayed ? row(reader, lastPlayed) : {} };
    },
    "PUT /api/podcast-playlist/lastPlayed/:id": ({ params }, reader) => {
      const { id } = episodeOf(params.id);
      listening.of(reader).lastPlayed = id;
      return { data: row(reader, id) };
    },

    "PUT /api/podcast-playlist/marker/:id": ({ params, body }, reader) => {
      const { id, duration } = episodeOf(params.id);
      const isMarked = fields(body).is_marked;
      if (typeof isMarked !== "boolean") throw new Refusal("is_marked must be true or false");
      listening.of(reader).hear(id, { is_marked: isMarked, duration_played: isMarked ? duration : 0 }, false);
      return { data: heardRow(reader, id), message: isMarked ? "Marked as played" : "Marked as unplayed" };
    },

    "GET /api/podcast-history/": ({ query }, reader) => {
      const page = pageOf([...listening.of(reader).heard.keys()].reverse(), query);
      return { data: { ...page, items: page.items.map((id) => heardRow(reader, id)) } };
    },
    "POST /api/podcast-history/": ({ body }, reader) => {
      const { episode_id, duration_played, is_marked, is_downloaded } = fields(body);
      const { id } = episodeOf(episode_id);
      if (typeof duration_played !== "number" && !is_downloaded)
        throw new Refusal("duration_played must be a number of seconds");
      listening.of(reader).hear(id, {
        ...(typeof duration_played === "number" ? { duration_played } : {}),
        ...(typeof is_marked === "boolean" ? { is_marked } : {}),
      });
      return { data: heardRow(reader, id) };
    },
  });
}

/** Each reader's queue and history. */
export const listening: Part = {
  open,
  situations: [
    {
      name: "Podcast listener",
      reader: "subscriber",
      storage: { is_mini_player_open: "true" },
      prepare(world, reader) {
        const listener = world.listening.of(reader);
        const inEnglish = allEpisodes.filter(({ lang, isSilent }) => lang === "en" && !isSilent);
        for (const [i, { id, duration }] of inEnglish.slice(6, 60).reverse().entries())
          listener.hear(id, i % 3 ? { duration_played: duration, is_marked: true } : { duration_played: duration / 3 });
        for (const { id } of inEnglish.slice(0, 8)) listener.add(id);
        const half = inEnglish[2];
        if (!half) return undefined;
        listener.hear(half.id, { duration_played: Math.floor(half.duration / 2) });
        listener.lastPlayed = half.id;
        return undefined;
      },
    },
  ],
};
