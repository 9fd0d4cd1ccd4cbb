import { BASE_URL } from "../config/settings";
import { webUrlConfig } from "../records/routes";
import { lookUp } from "./lookUp";

interface LinkTarget {
  redirectTo: string;
  urlParams: Readonly<Record<string, string | null>>;
}

export interface LinkRoute extends LinkTarget {
  url: string | null;
  mainRoute: string | null;
}

/** What follows the outlet's host, without the query and the place on the page. */
function getPath(url: string) {
  const baseUrl = `${BASE_URL}/`;
  const rest = BASE_URL && url.startsWith(baseUrl) ? url.slice(baseUrl.length) : url.split(".com/")[1];
  return rest?.split(".com/")[0]?.split(/[?#]/)[0] ?? "";
}

const targetsByFirstSegment: Readonly<Record<string, (name: string, webviewURL: string) => LinkTarget>> = {
  topic: (tagSlug) => ({ redirectTo: "StoryList", urlParams: { type: "tag", tagSlug } }),
  author: (authorSlug, webviewURL) => ({ redirectTo: "LinkingScreen", urlParams: { authorSlug, webviewURL } }),
  collection: (slug, webviewURL) => ({ redirectTo: "CollectionDetail", urlParams: { slug, webviewURL } }),
};

function getTarget(path: string, url: string): LinkTarget | undefined {
  const segments = path.split("/");
  const [first = ""] = segments;
  // The address of a story begins with its year.
  if (Number(first) > 0) {
    return { redirectTo: "LinkingScreen", urlParams: { storySlug: path.replace(/\/+$/, ""), webviewURL: url } };
  }
  const route = segments.length === 1 ? lookUp(webUrlConfig, first) : undefined;
  if (route) return { redirectTo: route.navigateTo, urlParams: { webviewURL: url } };
  return lookUp(targetsByFirstSegment, first)?.(segments.findLast(Boolean) ?? "", url);
}

/** The screen that a link of the outlet's site opens; any other link opens as a web page. */
export function getUrlType({ url }: { url?: string | null }): LinkRoute {
  const link = url || null;
  const path = getPath(link ?? "");
  const isPath = path.length > 1;
  const target = link && isPath ? getTarget(path, link) : undefined;
  return {
    redirectTo: "CustomWebview",
    urlParams: { url: link },
    ...target,
    url: link,
    mainRoute: isPath ? (path.split("/")[0] ?? null) : null,
  };
}
