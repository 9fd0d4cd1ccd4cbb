import type { ScreenReader } from "./screenReader";

/** A page isn't told. */
export const screenReader = {
  isOn: async () => false,
  useIsOn: () => false,
  subscribe: () => () => undefined,
} satisfies ScreenReader;
