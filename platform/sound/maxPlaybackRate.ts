/** Phones go no faster than this, whatever they are asked for. */
export const MAX_PLAYBACK_RATE: number = 2;
