/** Phones don't play faster than this, whatever rate is set. */
export const MAX_PLAYBACK_RATE: number = 2;
