import { readdirSync } from "node:fs";
import { readFile } from "node:fs/promises";
import { join } from "node:path";

import { tierPicturesFolder } from "../../data/config/outlet";
import index from "../pictures/pictures.json";
import type { Service } from "../server/service";

const folder = join(__dirname, "../pictures");
const tiers = join(__dirname, "../tiers/files");
const readAloud = join(__dirname, "../readAloud/files");
const files = new Map([
  ...Object.values(index).map(({ key, file }) => [key, join(folder, file)] as const),
  ...readdirSync(tiers).map((file) => [tierPicturesFolder + file, join(tiers, file)] as const),
  ...readdirSync(readAloud).map((file) => [`kestoria/read-aloud/${file}`, join(readAloud, file)] as const),
]);

/** Players ask for the part of a recording that they are about to play. */
function found(bytes: Buffer, type: string, range = "") {
  const headers = {
    "content-type": type,
    "cache-control": "public, max-age=31536000, immutable",
    "accept-ranges": "bytes",
  };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range) ?? [];
  const start = Number(from);
  if (from === undefined || start >= bytes.length) return new Response(new Uint8Array(bytes), { headers });
  const end = Math.min(to ? Number(to) : Infinity, bytes.length - 1);
  return new Response(new Uint8Array(bytes.subarray(start, end + 1)), {
    status: 206,
    headers: { ...headers, "content-range": `bytes ${start}-${end}/${bytes.length}` },
  });
}

/** The media store: pictures and recordings by their key. */
export const pictures: Service = {
  name: "pictures",
  unlisted: true,
  settings: (origin) => ({
    S3_BASE_URL: `${origin}/`,
    S3_DEFALUT_BASE_IMG_URL: `${origin}/`,
    DEFAULT_S3_IMG: index.fallback.key,
    supportCardImg: `${origin}/${index.newsroom.key}`,
    defaultSubscriptionImg: `${origin}/${index["printing-press"].key}`,
    defaultValdraPlanImage: `${origin}/${tierPicturesFolder}varnel.webp`,
    defaultActiveValdraPlanImage: `${origin}/${tierPicturesFolder}varnel-selected.webp`,
  }),
  open: ({ uploads }) => ({
    "GET /*": async ({ params: { rest = "" }, headers: { range } }) => {
      const sent = uploads.get(rest);
      if (sent) return found(sent.bytes, sent.type);
      const file = files.get(rest);
      const bytes = file ? await readFile(file).catch(() => null) : null;
      if (!bytes) return new Response("No such file\n", { status: 404 });
      return found(bytes, rest.endsWith(".mp3") ? "audio/mpeg" : "image/webp", range);
    },
  }),
};
