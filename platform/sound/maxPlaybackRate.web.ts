import type { MAX_PLAYBACK_RATE as native } from "./maxPlaybackRate";

/** Browsers support higher rates, but speech would be hard to understand. */
export const MAX_PLAYBACK_RATE = 3 satisfies typeof native;
