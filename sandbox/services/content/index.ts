import { siteHosts } from "../../content/site";
import type { Service } from "../../server/service";
import { api } from "./api";
import { pages } from "./pages";
import { site } from "./site";

/** The outlet's content service and website share one origin. */
export const content: Service = {
  name: "content",
  settings: (origin) => ({
    BASE_URL: origin,
    IN_APP_WEB_HOSTS: siteHosts.join(),
    FORM_PAGES: `${origin}/forms/`,
    appDownloadURL: `${origin}/get-the-app`,
  }),
  open: (world) => ({ ...api(world), ...site(world), ...pages }),
};
