import type { ScreenReader } from "./screenReader";

/** Browsers don't reveal whether a screen reader is running. */
export const screenReader = {
  isOn: async () => false,
  useIsOn: () => false,
  subscribe: () => () => undefined,
} satisfies ScreenReader;
