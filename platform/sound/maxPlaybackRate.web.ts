import type { MAX_PLAYBACK_RATE as native } from "./maxPlaybackRate";

/** Browsers can play faster, but then speech is hard to understand. */
export const MAX_PLAYBACK_RATE = 3 satisfies typeof native;
