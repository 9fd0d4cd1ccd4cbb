import type { PlayerTrack, PlaylistEntry } from "../../data/records/podcast";
import { getUserStatus } from "../../data/session/useUserStatus";
import { draggableQueueList } from "../../data/state/globalState";
import { getDashboard } from "../../data/store/dashboardState";
import { withCurrentUrl, toPlayerTrack, type Downloads } from "../../data/utilities/downloads";
import { player } from "./player";

/** On their way into the reader's queue: the player may come to them before the backend has answered. */
const pendingTracks = new Map<string, PlayerTrack>();

/** The player holds a track no longer than its way takes, unless it arrives. */
export async function withPendingTrack<Result>(track: PlayerTrack, work: () => Promise<Result>) {
  pendingTracks.set(track.id, track);
  if (player.getActiveTrack()) updatePlayerQueue();
  else player.setQueue(getQueuedTracks(), track.id);
  const result = await work();
  pendingTracks.delete(track.id);
  updateQueueFromStore();
  updatePlayerQueue();
  return result;
}

const findTrackIndex = (tracks: readonly PlayerTrack[], wanted: PlayerTrack) =>
  tracks.findIndex(({ id }) => id === wanted.id);

/** What the player has to go on with, in the reader's order. */
export function getQueuedTracks(): readonly PlayerTrack[] {
  const playerQueue = player.getQueue();
  const list = draggableQueueList.get();
  const added = [...pendingTracks.values()].filter((track) => findTrackIndex(list, track) < 0);
  // A heard episode that was queued again has no length, so that nothing marks it again: it keeps that.
  return [...list, ...added].map((track) => ({
    ...track,
    duration: playerQueue[findTrackIndex(playerQueue, track)]?.duration ?? track.duration,
  }));
}

/**
 * The player's queue follows the reader's. What is heard without being queued plays on, and then makes way for what
 * came after it. An empty player stays empty: only the reader, or a restart, puts something in.
 */
export function updatePlayerQueue() {
  const activeTrack = player.getActiveTrack();
  if (!activeTrack) return;
  const active = withCurrentUrl(activeTrack, getDashboard().downloads);
  const tracks = getQueuedTracks();
  if (findTrackIndex(tracks, active) >= 0) return player.setQueue(tracks);
  const after = player.getQueue().slice((player.getActiveIndex() ?? 0) + 1);
  const place = Math.max(0, after.map((track) => findTrackIndex(tracks, track)).find((index) => index >= 0) ?? 0);
  player.setQueue([...tracks.slice(0, place), active, ...tracks.slice(place)]);
}

const byOrder = (one: PlaylistEntry, other: PlaylistEntry) => one.order_number - other.order_number;

let lastInputs: unknown[] = [];
/** What hasn't changed stays the same record, so that its row isn't drawn again. */
let trackCache = new Map<PlaylistEntry, PlayerTrack>();

function convertPlaylistEpisodes(entries: readonly PlaylistEntry[], downloads: Downloads) {
  const tracks = entries.map((entry) =>
    withCurrentUrl(trackCache.get(entry) ?? toPlayerTrack(entry, downloads), downloads),
  );
  trackCache = new Map(entries.map((entry, index) => [entry, tracks[index] as PlayerTrack]));
  return tracks;
}

/** The queue as the app shows it follows the one that the store holds, and the downloads. It is its reader's alone. */
export function updateQueueFromStore() {
  const { GET_PODCAST_PLAYLIST_API: playlist, downloads } = getDashboard();
  const last = draggableQueueList.get();
  const storedPlaylist = getUserStatus().isSignedIn ? playlist?.data : undefined;
  const now = [downloads, storedPlaylist];
  if (now.every((value, index) => value === lastInputs[index])) return;
  lastInputs = now;
  const entries = [...((storedPlaylist ?? []) as readonly PlaylistEntry[])].sort(byOrder);
  const tracks = convertPlaylistEpisodes(entries, downloads);
  if (tracks.length === last.length && tracks.every((track, index) => track === last[index])) return;
  draggableQueueList.set(tracks);
  updatePlayerQueue();
}
