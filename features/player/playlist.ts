import type { PlaylistEntry, PlayerTrack } from "../../data/records/podcast";
import { applyTasks, cancelCalls } from "../../data/store/calls";
import type { AimedTask } from "../../data/store/callOptions";
import { request } from "../../data/store/request";
import { getDashboard } from "../../data/store/tree";
import { followPlaylist, whileArriving } from "./queue";
import { logPlayer } from "./reports";

const PLAYLIST = "GET_PODCAST_PLAYLIST_API";

const rowsOf = (data: unknown) => (Array.isArray(data) ? (data as readonly PlaylistEntry[]) : []);

/** Changes the queue that the store holds, in its newest state. */
const changeRows = (change: (rows: readonly PlaylistEntry[]) => readonly PlaylistEntry[]): AimedTask => ({
  updateDataReducerKey: PLAYLIST,
  task: { name: "Callback-Handler", callback: ({ oldData }) => ({ data: change(rowsOf(oldData)) }) },
});

const withRow = (row: PlaylistEntry) =>
  changeRows((rows) => [...rows.filter(({ episode_id }) => episode_id !== row.episode_id), row]);

/** Rows that came or went meanwhile stay as they are. */
const inOrderOf = (episodeIds: readonly string[]) =>
  changeRows((rows) =>
    rows.map((row) => {
      const index = episodeIds.indexOf(row.episode_id);
      return index < 0 ? row : { ...row, order_number: index + 1 };
    }),
  );

function apply(task: AimedTask) {
  applyTasks(PLAYLIST, task);
  followPlaylist();
}

/** The backend has taken a change. An answer that was asked for before it may not know of it. */
function settle(task: AimedTask) {
  apply(task);
  if (!getDashboard()[PLAYLIST]?.loader) return;
  cancelCalls(PLAYLIST);
  void loadPlaylist();
}

export const loadPlaylist = () => request(PLAYLIST);

const isRow = (data: unknown): data is PlaylistEntry =>
  typeof data === "object" && data !== null && "episode_id" in data && "order_number" in data;

/** Puts an episode at the end of the reader's queue. One that stands there already is as good as added. */
export async function addToPlaylist(track: PlayerTrack) {
  const { success, failure } = await whileArriving(track, async () => {
    const ended = await request("ADD_TO_PODCAST_PLAYLIST_API", {
      dontUpdateReducer: true,
      request: { payload: { episode_id: track.id } },
    });
    const row = ended.success?.data.data ?? ended.failure?.errorData;
    if (isRow(row)) settle(withRow(row));
    return ended;
  });
  if (success || failure?.message === "Podcast Playlist already exists") return {};
  return { failure };
}

/** Shows a new order at once, and sends it. Of several on their way the last one counts. */
export async function sendOrder(episodeIds: readonly string[]) {
  const inOrder = inOrderOf(episodeIds);
  apply(inOrder);
  const ended = await request("BULK_UPDATE_PODCAST_PLAYLIST_ORDER_API", {
    dontUpdateReducer: true,
    request: { payload: { episode_id: episodeIds } },
  });
  if (ended.success) settle(inOrder);
  return ended;
}

export async function removeFromPlaylist(episodeId: string) {
  const ended = await request("DELETE_EPISODE_FROM_PLAYLIST_API", {
    dontUpdateReducer: true,
    request: { params: { id: episodeId } },
  });
  if (!ended.success) return ended;
  settle(changeRows((rows) => rows.filter(({ episode_id }) => episode_id !== episodeId)));
  logPlayer("remove_episode_from_playlist", { id: episodeId, item: episodeId });
  return ended;
}

export async function clearPlaylist() {
  const ended = await request("DELETE_PODCAST_PLAYLIST_API", { dontUpdateReducer: true });
  if (!ended.success) return ended;
  settle(changeRows(() => []));
  logPlayer("delete_playlist");
  return ended;
}
