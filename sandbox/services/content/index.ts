import { siteAddress, siteHosts } from "../../content/site";
import type { Handler, Routes, Service } from "../../server/service";
import type { World } from "../../world";
import { api } from "./api";
import { pages } from "./pages";
import { site } from "./site";
import { storyPages } from "./storyPages";

/** The website is played here too: whatever links to it leads here. */
function withLinks({ settings }: World, routes: Routes): Routes {
  const linked =
    (handler: Handler): Handler =>
    async (call) => {
      const answer = await handler(call);
      const text = await answer.text();
      return new Response(text ? text.replaceAll(siteAddress, settings.BASE_URL ?? "") : null, answer);
    };
  return Object.fromEntries(Object.entries(routes).map(([route, handler]) => [route, linked(handler)]));
}

/** The outlet's content service and website share one origin. */
export const content: Service = {
  name: "content",
  settings: (origin) => ({
    BASE_URL: origin,
    IN_APP_WEB_HOSTS: siteHosts.join(),
    FORM_PAGES: `${origin}/forms/`,
    appDownloadURL: `${origin}/get-the-app`,
  }),
  open: (world) => ({
    ...withLinks(world, { ...api(world), ...site(world), ...storyPages(world) }),
    ...pages,
  }),
};
