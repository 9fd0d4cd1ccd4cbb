/** Highest playback rate that phones support. */
export const MAX_PLAYBACK_RATE: number = 2;
