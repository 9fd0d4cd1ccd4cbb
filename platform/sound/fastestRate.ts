/** Phones go no faster than this, whatever they are asked for. */
export const FASTEST_RATE: number = 2;
