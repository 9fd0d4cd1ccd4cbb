import { BASE_URL } from "../config/settings";
import { webUrlConfig } from "../records/routes";
import { lookUp } from "./lookUp";

interface LinkTarget {
  /** Name of the route that the link opens. */
  redirectTo: string;
  /** Params for that route, e.g. the slug of a story. Not the URL's query parameters. */
  urlParams: Readonly<Record<string, string | null>>;
}

/** A link with the route that opens it. */
export interface LinkWithRoute extends LinkTarget {
  url: string | null;
  /** First segment of the URL's path, e.g. "author". */
  mainRoute: string | null;
}

/** Returns the path of a link to Kestoria's website, without query and fragment. */
function getPath(url: string) {
  const baseUrlWithSlash = `${BASE_URL}/`;
  const path =
    BASE_URL && url.startsWith(baseUrlWithSlash) ? url.slice(baseUrlWithSlash.length) : url.split(".com/")[1];
  return path?.split(".com/")[0]?.split(/[?#]/)[0] ?? "";
}

const targetsByFirstSegment: Readonly<Record<string, (slug: string, webviewURL: string) => LinkTarget>> = {
  topic: (tagSlug) => ({ redirectTo: "StoryList", urlParams: { type: "tag", tagSlug } }),
  author: (authorSlug, webviewURL) => ({ redirectTo: "LinkingScreen", urlParams: { authorSlug, webviewURL } }),
  collection: (slug, webviewURL) => ({ redirectTo: "CollectionDetail", urlParams: { slug, webviewURL } }),
};

function getTarget(path: string, url: string): LinkTarget | undefined {
  const segments = path.split("/");
  const [firstSegment = ""] = segments;
  // Story paths start with the year.
  if (Number(firstSegment) > 0) {
    return { redirectTo: "LinkingScreen", urlParams: { storySlug: path.replace(/\/+$/, ""), webviewURL: url } };
  }
  const route = segments.length === 1 ? lookUp(webUrlConfig, firstSegment) : undefined;
  if (route) return { redirectTo: route.navigateTo, urlParams: { webviewURL: url } };
  return lookUp(targetsByFirstSegment, firstSegment)?.(segments.findLast(Boolean) ?? "", url);
}

/** Returns the route that opens a link: a screen of the app if one matches the URL's path, otherwise the web view. */
export function getUrlType({ url }: { url?: string | null }): LinkWithRoute {
  const link = url || null;
  const path = getPath(link ?? "");
  const hasPath = path.length > 1;
  const target = link && hasPath ? getTarget(path, link) : undefined;
  return {
    redirectTo: "CustomWebview",
    urlParams: { url: link },
    ...target,
    url: link,
    mainRoute: hasPath ? (path.split("/")[0] ?? null) : null,
  };
}
