import { externalPages } from "../../data/config/outletPages";
import { content } from "../content";
import type { Routes, Service } from "../server/service";
import { createPageHandler } from "./content/pages";
import { createEmbedRoutes } from "./embeds";
import { chartRoutes } from "./visualisations";

/** Kestoria's pages on social networks and other sites. Each path starts with the site's name: "youtube/kestoria". */
const kestoriaPages: Routes = Object.fromEntries(
  Object.values(externalPages)
    .filter((pagePath) => pagePath !== externalPages.people)
    .map((pagePath) => [
      `GET /${pagePath}`,
      createPageHandler(
        "Kestoria",
        `<p>The outlet’s page at ${pagePath.split("/")[0] ?? ""}. Nothing new since yesterday.</p>`,
      ),
    ]),
);

/** Sites that don't belong to Kestoria: embedded content and social networks. */
export const otherSitesService: Service = {
  name: "otherSites",
  createSettings: (origin) => ({
    OTHER_SITES_BASE_URL: origin,
    APP_PACKAGE: "com.kestoria.app",
    FREE_STUDENT_SUBSCRIPTION_FORM_LINK: `${origin}/forms/free-student-subscription`,
    discordServer: `${origin}/community/kestoria`,
  }),
  createRoutes: ({ settings }) => ({
    ...createEmbedRoutes(settings),
    ...chartRoutes,
    ...kestoriaPages,

    "GET /people/:name": ({ params: { name = "" } }) => {
      const author = content.authors.find(({ slug }) => slug === name || slug?.replace("-", "") === name);
      return author
        ? createPageHandler(
            author.name,
            `<p>${author.bio}</p><p>Nothing posted today. The stories are in the app.</p>`,
          )()
        : new Response("No such profile\n", { status: 404 });
    },
  }),
};
