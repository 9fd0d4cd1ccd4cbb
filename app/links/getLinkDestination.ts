import { isRouteName, resolveRouteName } from "../../data/records/routes";
import { getUrlType, type LinkWithRoute } from "../../data/utilities/getUrlType";
import { isFirstPartyUrl } from "../../data/utilities/isFirstPartyUrl";
import { isHttpUrl } from "../../platform/links/linkSchemes";

export interface Destination {
  name: string;
  params?: object;
  /** Opens the screen again, even if it is already open. */
  shouldPush?: boolean;
}

interface ParsedLink {
  url: string;
  query: URLSearchParams;
  routeName: string | null;
  /** Result of `getUrlType`: the screen for the URL, or a web view ("CustomWebview") if the app has no such screen. */
  routeForUrl: LinkWithRoute;
}

interface LinkRule {
  matches(link: ParsedLink): unknown;
  getDestination(link: ParsedLink): Destination | null;
}

/** Returns null for links with the app's own scheme: a web view can't load them, so they only open the app. */
const getWebPageDestination = ({ url }: ParsedLink) =>
  isHttpUrl(url) ? { name: "CustomWebview", params: { url } } : null;

/** The first rule that matches a link determines its destination. */
const linkRules: readonly LinkRule[] = [
  {
    matches: ({ routeName, query }) => routeName === "PodcastEpisodeDetail" && query.get("episodeId"),
    getDestination: ({ query }) => ({ name: "PodcastEpisodeDetail", params: { episodeId: query.get("episodeId") } }),
  },
  {
    matches: ({ routeName, query }) => routeName === "PodcastShowDetail" && query.get("showId"),
    getDestination: ({ query }) => ({ name: "PodcastShowDetail", params: { showId: query.get("showId") } }),
  },
  {
    matches: ({ routeName, routeForUrl, query }) =>
      routeName === "StoryDetail" || routeForUrl.mainRoute === "story-detail" || query.get("story_id"),
    getDestination({ query }) {
      const storyId = query.get("story_id");
      const token = query.get("token"); // unlocks a gifted story
      return storyId ? { name: "StoryDetail", params: { storyId, ...(token && { token }) }, shouldPush: true } : null;
    },
  },
  {
    matches: ({ routeName }) => routeName === "KestoValdraSubsDetail",
    getDestination({ query }) {
      const campaignId = query.get("campaignId");
      return { name: campaignId ? "KestoValdraSubsDetail" : "KestoValdra", params: { campaignId } };
    },
  },
  { matches: ({ routeName }) => routeName === "CustomWebview", getDestination: getWebPageDestination },
  {
    matches: ({ routeName }) => isRouteName(routeName),
    getDestination: ({ routeName, query }) =>
      isRouteName(routeName) ? { name: resolveRouteName(routeName), params: getParams(query) } : null,
  },
  {
    matches: ({ routeForUrl }) => isRouteName(routeForUrl.redirectTo),
    getDestination: (link) =>
      link.routeForUrl.redirectTo === "CustomWebview"
        ? getWebPageDestination(link)
        : { name: link.routeForUrl.redirectTo, params: { ...link.routeForUrl.urlParams, url: link.url } },
  },
  { matches: ({ url }) => isFirstPartyUrl(url), getDestination: getWebPageDestination },
];

/** Anybody can create links to the app, so the params in a link must not open third-party URLs in a web view. */
const isSafeParam = (value: string) => !isHttpUrl(value) || isFirstPartyUrl(value);

/** Screens expect strings, so only the first value of a repeated parameter counts. */
function getParams(query: URLSearchParams) {
  const getParam = (name: string) => {
    const value = query.get(name) ?? "";
    return isSafeParam(value) ? value : undefined;
  };
  return Object.fromEntries([...query.keys()].map((name) => [name, getParam(name)]));
}

export function getLinkDestination(url: string): Destination | null {
  const query = new URLSearchParams(/\?([^#]*)/.exec(url)?.[1]);
  const link = { url, query, routeName: query.get("routeName"), routeForUrl: getUrlType({ url }) };
  return linkRules.find(({ matches }) => matches(link))?.getDestination(link) ?? null;
}
