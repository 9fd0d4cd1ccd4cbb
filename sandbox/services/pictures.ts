import { readdirSync } from "node:fs";
import { readFile } from "node:fs/promises";
import { join } from "node:path";

import { tierImagesFolder } from "../../data/config/outlet";
import index from "../pictures/pictures.json";
import { fileResponse } from "../server/fileResponse";
import type { Service } from "../server/service";

const picturesFolder = join(__dirname, "../pictures");
const tiersFolder = join(__dirname, "../tiers/files");
const readAloudFolder = join(__dirname, "../readAloud/files");
const files = new Map([
  ...Object.values(index).map(({ key, file }) => [key, join(picturesFolder, file)] as const),
  ...readdirSync(tiersFolder).map((file) => [tierImagesFolder + file, join(tiersFolder, file)] as const),
  ...readdirSync(readAloudFolder).map((file) => [`kestoria/read-aloud/${file}`, join(readAloudFolder, file)] as const),
]);

const toStoredFile = (bytes: Uint8Array, type: string) => ({
  type,
  size: bytes.length,
  read: (start: number, end: number) => bytes.subarray(start, end),
});

/** The media store, which serves images and audio by key. */
export const pictures: Service = {
  name: "pictures",
  isHiddenInPanel: true,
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
      const upload = uploads.get(rest);
      if (upload) return fileResponse(toStoredFile(upload.bytes, upload.type));
      const file = files.get(rest);
      const bytes = file ? await readFile(file).catch(() => null) : null;
      if (!bytes) return new Response("No such file\n", { status: 404 });
      return fileResponse(toStoredFile(bytes, rest.endsWith(".mp3") ? "audio/mpeg" : "image/webp"), range);
    },
  }),
};
