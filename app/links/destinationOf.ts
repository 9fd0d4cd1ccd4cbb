import { isRouteName, screenFor } from "../../data/records/routes";
import { getUrlType, type LinkRoute } from "../../data/utilities/getUrlType";
import { isOutletPage } from "../../data/utilities/isOutletPage";
import { isWebAddress } from "../../platform/links/linkSchemes";

export interface Destination {
  name: string;
  params?: object;
  /** On top of what is open, even when it is the same screen. */
  isPush?: boolean;
}

interface Link {
  url: string;
  query: URLSearchParams;
  routeName: string | null;
  /** What the link opens as an address of the outlet's site. */
  site: LinkRoute;
}

interface Rule {
  takes(link: Link): unknown;
  opens(link: Link): Destination | null;
}

/** The app's own links are no pages: for them it only comes to the front. */
const webPage = ({ url }: Link) => (isWebAddress(url) ? { name: "CustomWebview", params: { url } } : null);

/** The first rule that takes a link decides what it opens. */
const rules: readonly Rule[] = [
  {
    takes: ({ routeName, query }) => routeName === "PodcastEpisodeDetail" && query.get("episodeId"),
    opens: ({ query }) => ({ name: "PodcastEpisodeDetail", params: { episodeId: query.get("episodeId") } }),
  },
  {
    takes: ({ routeName, query }) => routeName === "PodcastShowDetail" && query.get("showId"),
    opens: ({ query }) => ({ name: "PodcastShowDetail", params: { showId: query.get("showId") } }),
  },
  {
    takes: ({ routeName, site, query }) =>
      routeName === "StoryDetail" || site.mainRoute === "story-detail" || query.get("story_id"),
    opens({ query }) {
      const storyId = query.get("story_id");
      // The token is that of a gifted story.
      return storyId
        ? { name: "StoryDetail", params: { storyId, token: query.get("token") ?? undefined }, isPush: true }
        : null;
    },
  },
  {
    takes: ({ routeName }) => routeName === "KestoValdraSubsDetail",
    opens({ query }) {
      const campaignId = query.get("campaignId");
      return { name: campaignId ? "KestoValdraSubsDetail" : "KestoValdra", params: { campaignId } };
    },
  },
  { takes: ({ routeName }) => routeName === "CustomWebview", opens: webPage },
  {
    takes: ({ routeName }) => isRouteName(routeName),
    opens: ({ routeName, query }) =>
      isRouteName(routeName) ? { name: screenFor(routeName), params: paramsOf(query) } : null,
  },
  {
    takes: ({ site }) => isRouteName(site.redirectTo),
    opens: (link) =>
      link.site.redirectTo === "CustomWebview"
        ? webPage(link)
        : { name: link.site.redirectTo, params: { ...link.site.urlParams, url: link.url } },
  },
  { takes: ({ url }) => isOutletPage(url), opens: webPage },
];

/** Anybody can write such a link: a stranger's page must not show under the outlet's name. */
const isGiven = (value: string) => !isWebAddress(value) || isOutletPage(value);

/** Screens expect texts: of a name that is given twice only the first counts. */
function paramsOf(query: URLSearchParams) {
  const valueOf = (name: string) => {
    const value = query.get(name) ?? "";
    return isGiven(value) ? value : undefined;
  };
  return Object.fromEntries([...query.keys()].map((name) => [name, valueOf(name)]));
}

/** The screen that a link opens, if any. */
export function destinationOf(url: string): Destination | null {
  const query = new URLSearchParams(/\?([^#]*)/.exec(url)?.[1]);
  const link = { url, query, routeName: query.get("routeName"), site: getUrlType({ url }) };
  return rules.find(({ takes }) => takes(link))?.opens(link) ?? null;
}
