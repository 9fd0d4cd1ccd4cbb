import { readdirSync } from "node:fs";
import { readFile } from "node:fs/promises";
import { join } from "node:path";

import { tierImagesFolder } from "../../data/config/outlet";
import pictureIndex from "../pictures/pictures.json";
import { fileResponse } from "../server/fileResponse";
import type { Service } from "../server/service";

const picturesFolder = join(__dirname, "../pictures");
const tierBadgesFolder = join(__dirname, "../tiers/files");
const storyAudioFolder = join(__dirname, "../readAloud/files");
const pathsByKey = new Map([
  ...Object.values(pictureIndex).map(({ key, file }) => [key, join(picturesFolder, file)] as const),
  ...readdirSync(tierBadgesFolder).map((file) => [tierImagesFolder + file, join(tierBadgesFolder, file)] as const),
  ...readdirSync(storyAudioFolder).map(
    (file) => [`kestoria/read-aloud/${file}`, join(storyAudioFolder, file)] as const,
  ),
]);

const toStoredFile = (bytes: Uint8Array, mimeType: string) => ({
  mimeType,
  size: bytes.length,
  read: (start: number, end: number) => bytes.subarray(start, end),
});

/** The media server. Serves images, and the audio versions of stories, by their key. */
export const picturesService: Service = {
  name: "pictures",
  isHiddenInPanel: true,
  createSettings: (origin) => ({
    S3_BASE_URL: `${origin}/`,
    S3_DEFALUT_BASE_IMG_URL: `${origin}/`,
    DEFAULT_S3_IMG: pictureIndex.fallback.key,
    supportCardImg: `${origin}/${pictureIndex.newsroom.key}`,
    supporterBadgeImg: `${origin}/${tierImagesFolder}tavrin.webp`,
    defaultSubscriptionImg: `${origin}/${pictureIndex["printing-press"].key}`,
    defaultValdraPlanImage: `${origin}/${tierImagesFolder}varnel.webp`,
    defaultActiveValdraPlanImage: `${origin}/${tierImagesFolder}varnel-selected.webp`,
  }),
  createRoutes: ({ uploads }) => ({
    "GET /*": async ({ params: { rest: key = "" }, headers: { range } }) => {
      const upload = uploads.get(key);
      if (upload) return fileResponse(toStoredFile(upload.bytes, upload.mimeType));
      const file = pathsByKey.get(key);
      const bytes = file ? await readFile(file).catch(() => null) : null;
      if (!bytes) return new Response("No such file\n", { status: 404 });
      return fileResponse(toStoredFile(bytes, key.endsWith(".mp3") ? "audio/mpeg" : "image/webp"), range);
    },
  }),
};
