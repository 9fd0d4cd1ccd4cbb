import type { Service } from "../server/service";

/** Messages on their way to a device. */
export const createMessages = () => ({});

/** Delivers messages to phones, and to browsers that allow them. */
export const messaging: Service = {
  name: "messaging",
  settings: (origin) => ({
    MESSAGING_BASE_URL: origin,
  }),
  open: () => ({}),
};
