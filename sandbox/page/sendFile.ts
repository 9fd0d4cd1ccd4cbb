import { readFile } from "node:fs/promises";
import type { ServerResponse } from "node:http";
import { extname, join, sep } from "node:path";

const contentTypes: Readonly<Record<string, string>> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".css": "text/css; charset=utf-8",
  ".json": "application/json",
  ".map": "application/json",
  ".svg": "image/svg+xml",
  ".png": "image/png",
  ".jpg": "image/jpeg",
  ".webp": "image/webp",
  ".ico": "image/x-icon",
  ".ttf": "font/ttf",
  ".otf": "font/otf",
  ".mp3": "audio/mpeg",
};

/** Decodes a URL path. Returns an empty string, which matches no file, if the path is malformed. */
function safeDecode(path: string) {
  try {
    return decodeURIComponent(path);
  } catch {
    return "";
  }
}

/**
 * Sends the file at a URL path in the folder. Paths that lead out of the folder get a 404 response. Browsers can cache
 * files with a hash of their content in their name forever.
 */
export async function sendFile(response: ServerResponse, folder: string, urlPath: string) {
  const decodedPath = safeDecode(urlPath);
  const filePath = join(folder, decodedPath);
  const bytes = filePath.startsWith(folder + sep) ? await readFile(filePath).catch(() => null) : null;
  if (!bytes) return void response.writeHead(404, { "content-type": "text/plain" }).end("Not found\n");
  const hasContentHash = /[.-][0-9a-f]{32}\./.test(decodedPath);
  response.writeHead(200, {
    "content-type": contentTypes[extname(filePath)] ?? "application/octet-stream",
    "cache-control": hasContentHash ? "public, max-age=31536000, immutable" : "no-cache",
  });
  response.end(bytes);
}
