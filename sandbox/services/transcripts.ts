import type { Service } from "../server/service";

/** What is said in the episodes, in writing. */
export const transcripts: Service = {
  name: "transcripts",
  settings: (origin) => ({
    TRANSCRIPTS_BASE_URL: origin,
  }),
  open: () => ({}),
};
