import type { FASTEST_RATE as onPhones } from "./fastestRate";

/** Browsers go faster, but nobody follows. */
export const FASTEST_RATE = 3 satisfies typeof onPhones;
