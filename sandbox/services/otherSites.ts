import { externalPages } from "../../data/config/outletPages";
import { content } from "../content";
import type { Routes, Service } from "../server/service";
import { page } from "./content/pages";
import { embeds } from "./embeds";
import { visualisations } from "./visualisations";

/** The outlet's pages at other sites, by what is written there. */
const outletProfiles: Routes = Object.fromEntries(
  Object.values(externalPages)
    .filter((path) => path !== externalPages.people)
    .map((path) => [
      `GET /${path}`,
      page("Kestoria", `<p>The outlet’s page at ${path.split("/")[0] ?? ""}. Nothing new since yesterday.</p>`),
    ]),
);

/** Sites that are not the outlet's: charts, posts, documents, forms, and other news. */
export const otherSites: Service = {
  name: "otherSites",
  settings: (origin) => ({
    OTHER_SITES_BASE_URL: origin,
    APP_PACKAGE: "com.kestoria.app",
    FREE_STUDENT_SUBSCRIPTION_FORM_LINK: `${origin}/forms/free-student-subscription`,
    discordServer: `${origin}/community/kestoria`,
  }),
  createRoutes: ({ settings }) => ({
    ...embeds(settings),
    ...visualisations,
    ...outletProfiles,

    "GET /people/:name": ({ params: { name = "" } }) => {
      const author = content.authors.find(({ slug }) => slug === name || slug?.replace("-", "") === name);
      return author
        ? page(author.name, `<p>${author.bio}</p><p>Nothing posted today. The stories are in the app.</p>`)()
        : new Response("Nobody has this name here\n", { status: 404 });
    },
  }),
};
