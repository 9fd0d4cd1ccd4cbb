import type { ScreenReader } from "./screenReader";

/** A page isn't told. */
export const screenReader = { subscribe: () => () => undefined } satisfies ScreenReader;
