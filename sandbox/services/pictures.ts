import { readdirSync } from "node:fs";
import { readFile } from "node:fs/promises";
import { join } from "node:path";

import { tierPicturesFolder } from "../../data/config/outlet";
import index from "../pictures/pictures.json";
import type { Service } from "../server/service";

const folder = join(__dirname, "../pictures");
const tiers = join(__dirname, "../tiers/files");
const files = new Map([
  ...Object.values(index).map(({ key, file }) => [key, join(folder, file)] as const),
  ...readdirSync(tiers).map((file) => [tierPicturesFolder + file, join(tiers, file)] as const),
]);
const found = (bytes: Buffer, type: string) =>
  new Response(new Uint8Array(bytes), {
    headers: { "content-type": type, "cache-control": "public, max-age=31536000, immutable" },
  });

/** The picture store: files by their key. */
export const pictures: Service = {
  name: "pictures",
  unlisted: true,
  settings: (origin) => ({
    S3_BASE_URL: `${origin}/`,
    S3_DEFALUT_BASE_IMG_URL: `${origin}/`,
    DEFAULT_S3_IMG: index.fallback.key,
    supportCardImg: `${origin}/${index.newsroom.key}`,
    defaultValdraPlanImage: `${origin}/${tierPicturesFolder}varnel.webp`,
    defaultActiveValdraPlanImage: `${origin}/${tierPicturesFolder}varnel-selected.webp`,
  }),
  open: ({ uploads }) => ({
    "GET /*": async ({ params: { rest = "" } }) => {
      const sent = uploads.get(rest);
      if (sent) return found(sent.bytes, sent.type);
      const file = files.get(rest);
      const bytes = file ? await readFile(file).catch(() => null) : null;
      return bytes ? found(bytes, "image/webp") : new Response("No such picture\n", { status: 404 });
    },
  }),
};
