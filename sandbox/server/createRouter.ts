/*
 * Turns route keys such as "GET /stories/:id" into patterns once, and then tests each request
 * against them in the order of the routes object. A specific route therefore has to stand before a
 * wider one that also matches its paths.
 */
import type { Handler, Routes } from "./service";

export const escapeRegExp = (text: string) => text.replace(/[.+?^${}()|[\]\\]/g, "\\$&");

/**
 * "/stories/:id" becomes `^/stories/(?<id>[^/]+)$`, which doesn't match "/stories/7/tags".
 */
function toPathPattern(path: string) {
  const segments = path.split("/").map((part) => {
    if (part === "*") return "(?<rest>.+)";
    return part.startsWith(":") ? `(?<${part.slice(1)}>[^/]+)` : escapeRegExp(part);
  });
  return new RegExp(`^${segments.join("/")}$`);
}

export type Router = (method: string, path: string) => { handler: Handler; params: Record<string, string> } | null;

/** Creates a function that returns the handler of the first route that matches a method and path. */
export function createRouter(routes: Routes): Router {
  const routePatterns = Object.entries(routes).map(([route, handler]) => {
    const [method, path = ""] = route.split(" ");
    return { method, path: toPathPattern(path), handler };
  });
  return (method, path) => {
    for (const route of routePatterns) {
      const match = route.method === method ? route.path.exec(path) : null;
      if (!match) continue;
      // Decoding after the match keeps "a%2Fb" in one segment. Malformed encoding throws a
      // `URIError`, which the request listener answers with status 400.
      const params = Object.entries(match.groups ?? {}).map(([name, value]) => [name, decodeURIComponent(value)]);
      return { handler: route.handler, params: Object.fromEntries(params) };
    }
    return null;
  };
}
