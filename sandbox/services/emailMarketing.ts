import type { Service } from "../server/service";

/** Reminds readers of live events by e-mail. It plays the relay that adds the secret key. */
export const emailMarketing: Service = {
  name: "emailMarketing",
  settings: (origin) => ({
    SEND_GRID_BASE_URL: `${origin}/`,
    LIVE_QA_LIST_ID: "0f3c5a52-7c1e-4d0b-9a46-2b8e61d7f390",
  }),
  open: () => ({}),
};
