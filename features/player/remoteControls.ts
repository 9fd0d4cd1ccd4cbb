import { PLAYER_DURATION_OFFSET } from "../../data/config/limits";
import type { PlayerEvent } from "../../platform/sound/audioPlayer";
import { moveTo } from "./moveTo";
import { player, progressNow } from "./player";

/** Plays the track beside the active one. */
function step(by: number) {
  const track = player.getQueue()[(player.getActiveIndex() ?? NaN) + by];
  if (!track) return;
  player.pause();
  player.setQueue(player.getQueue(), track.id);
  player.play();
}

function playOn() {
  const { position, duration } = progressNow();
  const isAtEnd = duration > 0 && position >= duration - PLAYER_DURATION_OFFSET;
  if (isAtEnd && player.getQueue().length === 1) void player.seek(1);
  player.play();
}

/** Answers the lock screen, headsets and media keys. */
export function answerControls(event: PlayerEvent) {
  const { position } = player.getProgress();
  switch (event.type) {
    case "remotePlay":
      return playOn();
    case "remotePause":
      return player.pause();
    case "remoteNext":
      return step(1);
    case "remotePrevious":
      return step(-1);
    case "remoteSeek":
      return event.position > 0 ? void moveTo(Math.floor(event.position)) : undefined;
    case "remoteJumpForward":
      return void moveTo(position + event.interval);
    case "remoteJumpBackward":
      return void moveTo(position - event.interval);
  }
}
