import { siteHosts } from "../../content/site";
import type { Handler, Routes, Service } from "../../server/service";
import type { World } from "../../world";
import { withPlayedEmbeds } from "../embeds";
import { playedHere } from "../playedHere";
import { api } from "./api";
import { appVersions } from "./appVersions";
import { campaignPages } from "./campaignPages";
import { communityPassphrase, forSubscribers } from "./forSubscribers";
import { letterPages } from "./letterPages";
import { outletPages } from "./outletPages";
import { pages } from "./pages";
import { podcastPages } from "./podcastPages";
import { site } from "./site";
import { storyPages } from "./storyPages";

/** The website and the sites beside it are played here too: whatever links to them leads here. */
function withLinks({ settings }: World, routes: Routes): Routes {
  const linked =
    (handler: Handler): Handler =>
    async (call) => {
      const answer = await handler(call);
      const text = playedHere(await answer.text(), settings);
      return new Response(withPlayedEmbeds(text, settings) || null, answer);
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
    CAREERS_URL: `${origin}/open-positions`,
    SPONSORSHIP_CHECKOUT_URL: `${origin}/student-subscription/checkout`,
    DISCORD_PASSPHRASE: communityPassphrase,
    APP_VERSIONS_URL: `${origin}/app-versions.json`,
  }),
  situations: [
    {
      name: "Update required",
      reader: "free",
      prepare(world) {
        world.newestVersion = "99.0.0";
        return undefined;
      },
    },
    {
      name: "Broken story data",
      reader: "free",
      prepare(world) {
        world.hasSpoiltStories = true;
        return undefined;
      },
    },
  ],
  open: (world) => {
    const parts = [
      api,
      site,
      storyPages,
      letterPages,
      podcastPages,
      campaignPages,
      forSubscribers,
      appVersions,
      outletPages,
    ];
    return { ...withLinks(world, Object.assign({}, ...parts.map((routes) => routes(world)))), ...pages };
  },
};
