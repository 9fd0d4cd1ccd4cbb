/*
 * Tracks what each user has queued, heard and last played, and turns these records into the rows
 * of the podcast API. The state holds little more than ids and progress, and each response looks
 * up the episode in the catalogue again. Handlers validate the episode id, update the user's
 * `QueueAndHistory`, and read it back for the response. The episode mapper in `podcasts.ts` reads
 * the same history, so progress saved here also shows up in the catalogue.
 */
import { randomUUID } from "node:crypto";

import type { UserIdentity } from "../../accounts";
import { allEpisodes } from "../../content/podcasts";
import type { SandboxState } from "../../sandboxState";
import { toPlainObject, type ServiceModule } from "../../server/service";
import { createEpisodeMapper, findEpisode } from "./podcasts";
import { authenticatedRoutes, paginate, ApiError } from "./profileRoutes";

/**
 * The `id` identifies the history row. It is created with the entry and survives later updates,
 * while the episode's id is the key in the map.
 */
interface HistoryEntry {
  id: string;
  /** Playback position in seconds. */
  duration_played: number;
  /** True if the episode is marked as played. */
  is_marked: boolean;
}

/**
 * Relies on Maps iterating in insertion order: the order of the keys is the playback order of the
 * queue and the listening order of the history.
 */
class QueueAndHistory {
  /** Ids of the queue's entries by episode id, in playback order. */
  queue = new Map<string, string>();
  /** Playback progress by episode id. `updateHistory` determines the order. */
  history = new Map<string, HistoryEntry>();
  /**
   * An episode id that is independent of the queue. The episode stays the last played one even
   * after it is removed from the queue.
   */
  lastPlayedId = "";

  /**
   * Expects an episode that isn't queued yet. For one that is, `set` would replace the row id that
   * clients already know.
   */
  addToQueue(episodeId: string) {
    this.queue.set(episodeId, randomUUID());
  }

  /** Sorts the queue. Episodes that `episodeIds` doesn't contain move to the end. */
  reorderQueue(episodeIds: readonly unknown[]) {
    // An id that occurs twice counts at its first position. With [b, a, b], b has position 0, a
    // has 1, and episodes that aren't listed share 3 and keep their relative order.
    const getPosition = (id: string) => (episodeIds.includes(id) ? episodeIds.indexOf(id) : episodeIds.length);
    // Assigns a new Map, because a Map can't be sorted in place. A reference to the old queue
    // would go stale, so fetch `queue` again after this call.
    this.queue = new Map([...this.queue].sort(([a], [b]) => getPosition(a) - getPosition(b)));
  }

  /**
   * Updates an episode in the history, or adds it at the end. An episode that is already there moves to the end, unless
   * `movesToEnd` is false. Episodes that the user only marks as played or unplayed keep their place.
   */
  updateHistory(episodeId: string, change: Partial<HistoryEntry>, movesToEnd = true) {
    // Read before the deletion below, which would otherwise lose the row id and the earlier
    // progress.
    const entry = this.history.get(episodeId) ?? { id: randomUUID(), duration_played: 0, is_marked: false };
    if (movesToEnd) this.history.delete(episodeId);
    // A key in `change` that is explicitly undefined would overwrite the old value, so callers
    // leave out fields that they don't want to change.
    this.history.set(episodeId, { ...entry, ...change });
  }
}

/** Creates the podcast queues and listening histories of all users. */
export const createPodcastListeningState = () => {
  const queuesAndHistories = new Map<number, QueueAndHistory>();
  return {
    // Returns the same object for a user on each call. Reading is enough to create it, so callers
    // don't have to handle a missing record.
    get({ id }: Pick<UserIdentity, "id">) {
      const queueAndHistory = queuesAndHistories.get(id) ?? new QueueAndHistory();
      queuesAndHistories.set(id, queueAndHistory);
      return queueAndHistory;
    },
  };
};

function createRoutes(state: SandboxState) {
  const { podcastListening } = state;

  const toQueueRow = (user: UserIdentity, episodeId: string) => {
    const { queue, lastPlayedId } = podcastListening.get(user);
    // The fields after the spread override the episode's. For the first episode in the queue,
    // `order_number` is 1. The last played episode may not be queued, and then gets 0 and an id
    // derived from its own.
    return {
      ...createEpisodeMapper(state, user)(findEpisode(episodeId)),
      id: queue.get(episodeId) ?? `played-${episodeId}`,
      episode_id: episodeId,
      order_number: [...queue.keys()].indexOf(episodeId) + 1,
      last_played: episodeId === lastPlayedId,
    };
  };
  const getQueue = (user: UserIdentity) =>
    [...podcastListening.get(user).queue.keys()].map((id) => toQueueRow(user, id));

  // Here, too, later spreads win: `id` becomes the id of the history row, and `episode_id` keeps
  // the link to the episode.
  const toHistoryRow = (user: UserIdentity, episodeId: string) => ({
    ...createEpisodeMapper(state, user)(findEpisode(episodeId)),
    ...podcastListening.get(user).history.get(episodeId),
    episode_id: episodeId,
  });

  return authenticatedRoutes(state, true, {
    "GET /api/podcast-playlist/": (_, user) => ({ data: getQueue(user) }),
    "POST /api/podcast-playlist/": ({ body }, user) => {
      const { id } = findEpisode(toPlainObject(body).episode_id);
      // Because these routes send errors with HTTP status 200, clients recognize this one by the
      // `code` 500 in the body, not by the 400 given here.
      if (podcastListening.get(user).queue.has(id))
        throw new ApiError("Podcast Playlist already exists", 400, toQueueRow(user, id));
      podcastListening.get(user).addToQueue(id);
      return { data: toQueueRow(user, id), message: "Episode added to queue" };
    },
    "PUT /api/podcast-playlist/queue": ({ body }, user) => {
      const { episode_id: episodeIds } = toPlainObject(body);
      if (!Array.isArray(episodeIds)) throw new ApiError("episode_id must be a list of ids");
      podcastListening.get(user).reorderQueue(episodeIds);
      return { data: getQueue(user), message: "Queue updated" };
    },
    "DELETE /api/podcast-playlist/": (_, user) => {
      podcastListening.get(user).queue.clear();
      return { data: {}, message: "Queue cleared" };
    },
    "DELETE /api/podcast-playlist/:id": ({ params }, user) => {
      const { id } = findEpisode(params.id);
      // `delete` returns false if the key was absent, so the check and the removal are one step.
      if (!podcastListening.get(user).queue.delete(id)) throw new ApiError("Episode is not in the queue");
      return { data: {}, message: "Episode removed from queue" };
    },

    "GET /api/podcast-playlist/last": (_, user) => {
      const { lastPlayedId } = podcastListening.get(user);
      return { data: lastPlayedId ? toQueueRow(user, lastPlayedId) : {} };
    },
    "PUT /api/podcast-playlist/lastPlayed/:id": ({ params }, user) => {
      const { id } = findEpisode(params.id);
      // Only records which episode was played. The queue and the history don't change.
      podcastListening.get(user).lastPlayedId = id;
      return { data: toQueueRow(user, id) };
    },

    "PUT /api/podcast-playlist/marker/:id": ({ params, body }, user) => {
      const { id, duration } = findEpisode(params.id);
      const isMarkedAsPlayed = toPlainObject(body).is_marked;
      if (typeof isMarkedAsPlayed !== "boolean") throw new ApiError("is_marked must be true or false");
      // For an episode of 1800 seconds, marking stores 1800 and unmarking stores 0. An episode
      // that isn't in the history yet is added at the end despite the `false`.
      podcastListening
        .get(user)
        .updateHistory(id, { is_marked: isMarkedAsPlayed, duration_played: isMarkedAsPlayed ? duration : 0 }, false);
      return { data: toHistoryRow(user, id), message: isMarkedAsPlayed ? "Marked as played" : "Marked as unplayed" };
    },

    "GET /api/podcast-history/": ({ query }, user) => {
      // Paging the ids first keeps the episode lookups to one page, while `count` still covers the
      // whole history.
      const page = paginate([...podcastListening.get(user).history.keys()].reverse(), query);
      return { data: { ...page, items: page.items.map((id) => toHistoryRow(user, id)) } };
    },
    "POST /api/podcast-history/": ({ body }, user) => {
      const { episode_id, duration_played, is_marked, is_downloaded } = toPlainObject(body);
      const { id } = findEpisode(episode_id);
      if (typeof duration_played !== "number" && !is_downloaded)
        throw new ApiError("duration_played must be a number of seconds");
      // Includes only fields of the right type, so a request without `is_marked` keeps the earlier
      // mark.
      podcastListening.get(user).updateHistory(id, {
        ...(typeof duration_played === "number" ? { duration_played } : {}),
        ...(typeof is_marked === "boolean" ? { is_marked } : {}),
      });
      return { data: toHistoryRow(user, id) };
    },
  });
}

export const podcastListeningModule: ServiceModule = {
  createRoutes,
  scenarios: [
    {
      name: "Podcast listener",
      accountType: "subscriber",
      storage: { is_mini_player_open: "true" },
      prepare(state, user) {
        const queueAndHistory = state.podcastListening.get(user);
        const englishEpisodes = allEpisodes.filter(({ lang, hasNoAudio }) => lang === "en" && !hasNoAudio);
        // Episodes are added from the oldest to the most recent. At i = 0, 3, 6 and so on, `i % 3`
        // is 0 and the episode is left a third played. The others are marked as played.
        for (const [i, { id, duration }] of englishEpisodes.slice(6, 60).reverse().entries())
          queueAndHistory.updateHistory(
            id,
            i % 3 ? { duration_played: duration, is_marked: true } : { duration_played: duration / 3 },
          );
        // Overlaps with the history at indexes 6 and 7, so the queue also contains episodes with
        // progress.
        for (const { id } of englishEpisodes.slice(0, 8)) queueAndHistory.addToQueue(id);
        const halfPlayedEpisode = englishEpisodes[2];
        if (!halfPlayedEpisode) return undefined;
        // Runs last so that the episode becomes the most recent one. A duration of 1801 seconds
        // gives the position 900.
        queueAndHistory.updateHistory(halfPlayedEpisode.id, {
          duration_played: Math.floor(halfPlayedEpisode.duration / 2),
        });
        queueAndHistory.lastPlayedId = halfPlayedEpisode.id;
        return undefined;
      },
    },
  ],
};
