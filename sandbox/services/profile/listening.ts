/*
 * Keeps a podcast queue, a listening history and the last played episode for each reader, and
 * serves them as rows. Records are created on first access and live in the closure of
 * `createListening`. Handlers first resolve an episode id with `findEpisode`, then change the
 * record, and build the response from the changed record. Rows combine the catalogue's episode
 * with the reader's own data, so catalogue details aren't copied into the record.
 */
import { randomUUID } from "node:crypto";

import type { TokenUser } from "../../accounts";
import { allEpisodes } from "../../content/podcasts";
import type { SandboxState } from "../../sandboxState";
import { toPlainObject, type ServiceModule } from "../../server/service";
import { createEpisodeMapper, findEpisode } from "./podcasts";
import { authenticatedRoutes, paginate, ApiError } from "./profileRoutes";

/** What one reader queued and heard. */
class ListeningRecord {
  /** The queue: ids of rows, by the id of the episode. */
  queue = new Map<string, string>();
  /** By the id of the episode, the latest at the end. */
  history = new Map<string, { id: string; duration_played: number; is_marked: boolean }>();
  /**
   * Holds the id of an episode, not of a queue row. Clearing the queue leaves it unchanged.
   */
  lastPlayed = "";

  /**
   * Adding a queued episode again would keep its place but change its row id, so the POST handler
   * checks for duplicates first.
   */
  add(episodeId: string) {
    this.queue.set(episodeId, randomUUID());
  }

  /** Episodes that the new order leaves out stay behind the others. */
  reorder(episodeIds: readonly unknown[]) {
    // Left-out ids share the last position, and the sort is stable, so they keep their order. The
    // queue a, b, c, d with the order [c, a] becomes c, a, b, d. Ids that aren't queued have no
    // effect.
    const place = (id: string) => (episodeIds.includes(id) ? episodeIds.indexOf(id) : episodeIds.length);
    this.queue = new Map([...this.queue].sort(([a], [b]) => place(a) - place(b)));
  }

  /** What is heard moves to the end; a mark alone leaves the episode where it is. */
  updateHistory(episodeId: string, change: { duration_played?: number; is_marked?: boolean }, moves = true) {
    const known = this.history.get(episodeId) ?? { id: randomUUID(), duration_played: 0, is_marked: false };
    // Setting an existing key of a Map keeps its place, so the entry has to be deleted first to
    // reach the end. `known` was read before that and preserves the row id and the fields that
    // `change` omits.
    if (moves) this.history.delete(episodeId);
    this.history.set(episodeId, { ...known, ...change });
  }
}

export const createListening = () => {
  const records = new Map<number, ListeningRecord>();
  return {
    // Stores a new record at once, so changes that a handler makes to the result are still there
    // on the next request.
    get({ id }: Pick<TokenUser, "id">) {
      const record = records.get(id) ?? new ListeningRecord();
      records.set(id, record);
      return record;
    },
  };
};

function createRoutes(state: SandboxState) {
  const { listening } = state;

  const toQueueRow = (reader: TokenUser, episodeId: string) => {
    const { queue, lastPlayed } = listening.get(reader);
    // The order of the spread matters: the row id replaces the episode's own `id`, which stays
    // available as `episode_id`. An episode outside the queue gets a `played-` id and the order
    // number 0, because `indexOf` returns -1.
    return {
      ...createEpisodeMapper(state, reader)(findEpisode(episodeId)),
      id: queue.get(episodeId) ?? `played-${episodeId}`,
      episode_id: episodeId,
      order_number: [...queue.keys()].indexOf(episodeId) + 1,
      last_played: episodeId === lastPlayed,
    };
  };
  const getQueue = (reader: TokenUser) => [...listening.get(reader).queue.keys()].map((id) => toQueueRow(reader, id));

  // The history entry comes after the episode, so its row id and progress win. Without an entry,
  // the spread adds nothing.
  const toHistoryRow = (reader: TokenUser, episodeId: string) => ({
    ...createEpisodeMapper(state, reader)(findEpisode(episodeId)),
    ...listening.get(reader).history.get(episodeId),
    episode_id: episodeId,
  });

  return authenticatedRoutes(state, true, {
    "GET /api/podcast-playlist/": (_, reader) => ({ data: getQueue(reader) }),
    "POST /api/podcast-playlist/": ({ body }, reader) => {
      const { id } = findEpisode(toPlainObject(body).episode_id);
      // The error carries the existing row as its data, so the client can still show the queued
      // episode.
      if (listening.get(reader).queue.has(id))
        throw new ApiError("Podcast Playlist already exists", 400, toQueueRow(reader, id));
      listening.get(reader).add(id);
      return { data: toQueueRow(reader, id), message: "Episode added to queue" };
    },
    "PUT /api/podcast-playlist/queue": ({ body }, reader) => {
      const { episode_id: order } = toPlainObject(body);
      if (!Array.isArray(order)) throw new ApiError("episode_id must list the episodes");
      listening.get(reader).reorder(order);
      return { data: getQueue(reader), message: "Queue updated" };
    },
    "DELETE /api/podcast-playlist/": (_, reader) => {
      listening.get(reader).queue.clear();
      return { data: {}, message: "Queue cleared" };
    },
    "DELETE /api/podcast-playlist/:id": ({ params }, reader) => {
      const { id } = findEpisode(params.id);
      if (!listening.get(reader).queue.delete(id)) throw new ApiError("Episode is not in the queue");
      return { data: {}, message: "Episode removed from queue" };
    },

    "GET /api/podcast-playlist/last": (_, reader) => {
      const { lastPlayed } = listening.get(reader);
      return { data: lastPlayed ? toQueueRow(reader, lastPlayed) : {} };
    },
    "PUT /api/podcast-playlist/lastPlayed/:id": ({ params }, reader) => {
      const { id } = findEpisode(params.id);
      listening.get(reader).lastPlayed = id;
      return { data: toQueueRow(reader, id) };
    },

    "PUT /api/podcast-playlist/marker/:id": ({ params, body }, reader) => {
      const { id, duration } = findEpisode(params.id);
      const isMarked = toPlainObject(body).is_marked;
      if (typeof isMarked !== "boolean") throw new ApiError("is_marked must be true or false");
      // Marking sets the position to the full duration and unmarking resets it to 0. The final
      // `false` keeps the episode's place, since nothing was heard.
      listening.get(reader).updateHistory(id, { is_marked: isMarked, duration_played: isMarked ? duration : 0 }, false);
      return { data: toHistoryRow(reader, id), message: isMarked ? "Marked as played" : "Marked as unplayed" };
    },

    "GET /api/podcast-history/": ({ query }, reader) => {
      // The history has the latest episode at the end, so the keys are reversed before paging.
      // Only the ids on the page are turned into rows.
      const page = paginate([...listening.get(reader).history.keys()].reverse(), query);
      return { data: { ...page, items: page.items.map((id) => toHistoryRow(reader, id)) } };
    },
    "POST /api/podcast-history/": ({ body }, reader) => {
      const { episode_id, duration_played, is_marked, is_downloaded } = toPlainObject(body);
      const { id } = findEpisode(episode_id);
      // A download can be reported without a position. The episode then moves to the end with its
      // earlier progress intact.
      if (typeof duration_played !== "number" && !is_downloaded)
        throw new ApiError("duration_played must be a number of seconds");
      listening.get(reader).updateHistory(id, {
        ...(typeof duration_played === "number" ? { duration_played } : {}),
        ...(typeof is_marked === "boolean" ? { is_marked } : {}),
      });
      return { data: toHistoryRow(reader, id) };
    },
  });
}

/** Each reader's queue and history. */
export const listening: ServiceModule = {
  createRoutes,
  situations: [
    {
      name: "Podcast listener",
      reader: "subscriber",
      storage: { is_mini_player_open: "true" },
      prepare(state, reader) {
        const record = state.listening.get(reader);
        const inEnglish = allEpisodes.filter(({ lang, isSilent }) => lang === "en" && !isSilent);
        // Goes backwards so that the episode at index 6 is added last and counts as the most
        // recent. Every third one, starting with the first added, is a third played, and the
        // others are finished.
        for (const [i, { id, duration }] of inEnglish.slice(6, 60).reverse().entries())
          record.updateHistory(
            id,
            i % 3 ? { duration_played: duration, is_marked: true } : { duration_played: duration / 3 },
          );
        for (const { id } of inEnglish.slice(0, 8)) record.add(id);
        const half = inEnglish[2];
        if (!half) return undefined;
        // This episode is also third in the queue. Updating it after the loop puts it at the top
        // of the history.
        record.updateHistory(half.id, { duration_played: Math.floor(half.duration / 2) });
        record.lastPlayed = half.id;
        return undefined;
      },
    },
  ],
};
