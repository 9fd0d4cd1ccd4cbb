import type { PlayerTrack, PlaylistEntry } from "../../data/records/podcast";
import { readerNow } from "../../data/session/useReader";
import { draggableQueueList } from "../../data/state/shared";
import { getDashboard } from "../../data/store/tree";
import { located, playerTrackOf, type Downloads } from "../../data/utilities/downloads";
import { player } from "./player";

/** On their way into the reader's queue: the player may come to them before the backend has answered. */
const arriving = new Map<string, PlayerTrack>();

/** The player holds a track no longer than its way takes, unless it arrives. */
export async function whileArriving<Result>(track: PlayerTrack, work: () => Promise<Result>) {
  arriving.set(track.id, track);
  if (player.getActiveTrack()) arrangePlayer();
  else player.setQueue(queuedTracks(), track.id);
  const result = await work();
  arriving.delete(track.id);
  followPlaylist();
  arrangePlayer();
  return result;
}

const indexOf = (tracks: readonly PlayerTrack[], wanted: PlayerTrack) => tracks.findIndex(({ id }) => id === wanted.id);

/** What the player has to go on with, in the reader's order. */
export function queuedTracks(): readonly PlayerTrack[] {
  const held = player.getQueue();
  const list = draggableQueueList.get();
  const added = [...arriving.values()].filter((track) => indexOf(list, track) < 0);
  // A heard episode that was queued again has no length, so that nothing marks it again: it keeps that.
  return [...list, ...added].map((track) => ({
    ...track,
    duration: held[indexOf(held, track)]?.duration ?? track.duration,
  }));
}

/**
 * The player's queue follows the reader's. What is heard without being queued plays on, and then makes way for what
 * came after it. An empty player stays empty: only the reader, or a restart, puts something in.
 */
export function arrangePlayer() {
  const held = player.getActiveTrack();
  if (!held) return;
  const active = located(held, getDashboard().downloads);
  const tracks = queuedTracks();
  if (indexOf(tracks, active) >= 0) return player.setQueue(tracks);
  const after = player.getQueue().slice((player.getActiveIndex() ?? 0) + 1);
  const place = Math.max(0, after.map((track) => indexOf(tracks, track)).find((index) => index >= 0) ?? 0);
  player.setQueue([...tracks.slice(0, place), active, ...tracks.slice(place)]);
}

const byOrder = (one: PlaylistEntry, other: PlaylistEntry) => one.order_number - other.order_number;

let followed: unknown[] = [];
/** What hasn't changed stays the same record, so that its row isn't drawn again. */
let known = new Map<PlaylistEntry, PlayerTrack>();

function convertPlaylistEpisodes(entries: readonly PlaylistEntry[], downloads: Downloads) {
  const tracks = entries.map((entry) => located(known.get(entry) ?? playerTrackOf(entry, downloads), downloads));
  known = new Map(entries.map((entry, index) => [entry, tracks[index] as PlayerTrack]));
  return tracks;
}

/** The queue as the app shows it follows the one that the store holds, and the downloads. It is its reader's alone. */
export function followPlaylist() {
  const { GET_PODCAST_PLAYLIST_API: playlist, downloads } = getDashboard();
  const last = draggableQueueList.get();
  const held = readerNow().isSignedIn ? playlist?.data : undefined;
  const now = [downloads, held];
  if (now.every((value, index) => value === followed[index])) return;
  followed = now;
  const entries = [...((held ?? []) as readonly PlaylistEntry[])].sort(byOrder);
  const tracks = convertPlaylistEpisodes(entries, downloads);
  if (tracks.length === last.length && tracks.every((track, index) => track === last[index])) return;
  draggableQueueList.set(tracks);
  arrangePlayer();
}
