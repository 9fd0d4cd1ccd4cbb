import type { MAX_PLAYBACK_RATE as native } from "./maxPlaybackRate";

/** Browsers go faster, but nobody follows. */
export const MAX_PLAYBACK_RATE = 3 satisfies typeof native;
