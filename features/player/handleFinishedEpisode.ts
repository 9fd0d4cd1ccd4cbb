import type { PlayerTrack } from "../../data/records/podcast";
import { draggableQueueList } from "../../data/state/globalState";
import { connectivity } from "../../platform/network/connectivity";
import { isPlayingOrLoading, type PlayerEvent } from "../../platform/sound/audioPlayer";
import { markEpisode } from "./markEpisode";
import { player } from "./player";
import { removeFromPlaylist } from "./playlist";

/** The episode that was last heard to its end. */
let finished: string | undefined;
/** It has fallen silent by itself. */
let hasEnded = false;

const isQueued = (episodeId: string) => draggableQueueList.get().some(({ id }) => id === episodeId);

/** After the last episode of the queue come those before it that are still there. */
function playRemainingQueue() {
  const track = player.getActiveTrack();
  const state = player.getState();
  if (!hasEnded || !track || track.id !== finished || isPlayingOrLoading(state) || isQueued(track.id)) return;
  player.setQueue(player.getQueue().filter(({ id }) => id !== track.id));
  if (state === "stopped") player.play(); // paused means that the reader sleeps
}

/** Marks it as played, and then takes it out of the queue. One without a length was queued again, and stays. */
async function finish(track: PlayerTrack) {
  if (finished === track.id || !track.duration || !connectivity.isOnline()) return;
  finished = track.id;
  const marked = await markEpisode({
    isMarked: true,
    episodeId: track.id,
    episodeInfo: track,
    duration_played: track.duration,
    isMiniPlayer: true,
  });
  if (marked.success && isQueued(track.id)) await removeFromPlaylist(track.id);
  playRemainingQueue();
}

/** What was heard to its last second leaves the queue. */
export function handleFinishedEpisode({ type }: PlayerEvent) {
  const track = player.getActiveTrack();
  if (type === "activeTrackChanged") finished = undefined;
  hasEnded = type === "ended" || (hasEnded && type !== "activeTrackChanged" && !isPlayingOrLoading(player.getState()));

  if (type === "queueEnded") playRemainingQueue();
  else if (track && (type === "ended" || type === "progress")) {
    const { position } = player.getProgress();
    if (type === "ended" || (position && position >= Math.floor(track.duration) - 1)) void finish(track);
  }
}
