import type { Service } from "../server/service";

/** Sites that are not the outlet's: charts, posts, documents, forms, and other news. */
export const otherSites: Service = {
  name: "otherSites",
  settings: (origin) => ({
    OTHER_SITES_BASE_URL: origin,
    FREE_STUDENT_SUBSCRIPTION_FORM_LINK: `${origin}/forms/free-student-subscription`,
    discordServer: `${origin}/community/kestoria`,
  }),
  open: () => ({}),
};
