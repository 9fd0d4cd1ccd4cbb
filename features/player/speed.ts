import { setSession } from "../../data/session/session";
import { saveReaderProfile } from "../../data/session/saveReaderProfile";
import { currentTrack } from "../../data/state/shared";
import { getDashboard } from "../../data/store/tree";
import { player } from "./player";
import { logEpisode } from "./reports";

/** As the reader's record says: it keeps the speed for the next time, and for their other devices. */
export const speedOf = ({ playback }: { playback?: string }) => Number(playback) || 1;

let followed: number | undefined;

/** The player takes over the speed of whoever is reading, and else leaves it to the finger on the slider. */
export function followSpeed() {
  const speed = speedOf(getDashboard().axProfile);
  if (speed !== followed) player.setRate(speed);
  followed = speed;
}

export function changeSpeed(speed: number) {
  const { axProfile } = getDashboard();
  if (speed === speedOf(axProfile)) return;
  const playback = String(speed);
  player.setRate(speed);
  setSession({ axProfile: { ...axProfile, playback } });
  saveReaderProfile({ playback });
  logEpisode("podcast_playback_speed_changed", currentTrack.get(), { playback_speed: speed });
}
