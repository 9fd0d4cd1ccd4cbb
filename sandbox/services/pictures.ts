import { readdirSync } from "node:fs";
import { readFile } from "node:fs/promises";
import { join } from "node:path";

import { tierImagesFolder } from "../../data/config/outlet";
import index from "../pictures/pictures.json";
import { fileResponse } from "../server/fileResponse";
import type { Service } from "../server/service";

const folder = join(__dirname, "../pictures");
const tiers = join(__dirname, "../tiers/files");
const readAloud = join(__dirname, "../readAloud/files");
const files = new Map([
  ...Object.values(index).map(({ key, file }) => [key, join(folder, file)] as const),
  ...readdirSync(tiers).map((file) => [tierImagesFolder + file, join(tiers, file)] as const),
  ...readdirSync(readAloud).map((file) => [`kestoria/read-aloud/${file}`, join(readAloud, file)] as const),
]);

const stored = (bytes: Uint8Array, type: string) => ({
  type,
  size: bytes.length,
  read: (start: number, end: number) => bytes.subarray(start, end),
});

/** The media store: pictures and recordings by their key. */
export const pictures: Service = {
  name: "pictures",
  unlisted: true,
  settings: (origin) => ({
    S3_BASE_URL: `${origin}/`,
    S3_DEFALUT_BASE_IMG_URL: `${origin}/`,
    DEFAULT_S3_IMG: index.fallback.key,
    supportCardImg: `${origin}/${index.newsroom.key}`,
    supporterBadgeImg: `${origin}/${tierImagesFolder}tavrin.webp`,
    defaultSubscriptionImg: `${origin}/${index["printing-press"].key}`,
    defaultValdraPlanImage: `${origin}/${tierImagesFolder}varnel.webp`,
    defaultActiveValdraPlanImage: `${origin}/${tierImagesFolder}varnel-selected.webp`,
  }),
  createRoutes: ({ uploads }) => ({
    "GET /*": async ({ params: { rest = "" }, headers: { range } }) => {
      const sent = uploads.get(rest);
      if (sent) return fileResponse(stored(sent.bytes, sent.type));
      const file = files.get(rest);
      const bytes = file ? await readFile(file).catch(() => null) : null;
      if (!bytes) return new Response("No such file\n", { status: 404 });
      return fileResponse(stored(bytes, rest.endsWith(".mp3") ? "audio/mpeg" : "image/webp"), range);
    },
  }),
};
