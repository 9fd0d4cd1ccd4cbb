import { siteHosts } from "../../content/site";
import type { SandboxState } from "../../sandboxState";
import type { Handler, Routes, Service } from "../../server/service";
import { rewriteEncodedEmbeds } from "../embeds";
import { toSandboxUrls } from "../toSandboxUrls";
import { contentApi } from "./api";
import { appVersions } from "./appVersions";
import { campaignPages } from "./campaignPages";
import { newsletterPages } from "./newsletterPages";
import { pages } from "./pages";
import { podcastPages } from "./podcastPages";
import { siteRoutes } from "./site";
import { storyPages } from "./storyPages";
import { discordPassphrase, subscriberPerks } from "./subscriberPerks";
import { websitePages } from "./websitePages";

/** Replaces the URLs in all responses, so that links and embeds open pages of the sandbox. */
function withSandboxUrls({ settings }: SandboxState, routes: Routes): Routes {
  const withRewrittenUrls =
    (handler: Handler): Handler =>
    async (request) => {
      const response = await handler(request);
      const text = toSandboxUrls(await response.text(), settings);
      return new Response(rewriteEncodedEmbeds(text, settings) || null, response);
    };
  return Object.fromEntries(Object.entries(routes).map(([route, handler]) => [route, withRewrittenUrls(handler)]));
}

/** Kestoria's content service and website, which share one origin. */
export const contentService: Service = {
  name: "content",
  createSettings: (origin) => ({
    BASE_URL: origin,
    IN_APP_WEB_HOSTS: siteHosts.join(),
    FORM_PAGES: `${origin}/forms/`,
    appDownloadURL: `${origin}/get-the-app`,
    CAREERS_URL: `${origin}/open-positions`,
    SPONSORSHIP_CHECKOUT_URL: `${origin}/student-subscription/checkout`,
    DISCORD_PASSPHRASE: discordPassphrase,
    APP_VERSIONS_URL: `${origin}/app-versions.json`,
  }),
  scenarios: [
    {
      name: "Update required",
      accountType: "free",
      prepare(state) {
        state.latestAppVersion = "99.0.0";
        return undefined;
      },
    },
    {
      name: "Broken story data",
      accountType: "free",
      prepare(state) {
        state.hasMalformedStories = true;
        return undefined;
      },
    },
  ],
  createRoutes: (state) => {
    const routeCreators = [
      contentApi,
      siteRoutes,
      storyPages,
      newsletterPages,
      podcastPages,
      campaignPages,
      subscriberPerks,
      appVersions,
      websitePages,
    ];
    return {
      ...withSandboxUrls(state, Object.assign({}, ...routeCreators.map((createRoutes) => createRoutes(state)))),
      ...pages,
    };
  },
};
