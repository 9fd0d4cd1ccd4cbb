import { readFile } from "node:fs/promises";
import { join } from "node:path";

import index from "../pictures/pictures.json";
import type { Service } from "../server/service";

const folder = join(__dirname, "../pictures");
const files = new Map(Object.values(index).map(({ key, file }) => [key, file]));
const found = (bytes: Buffer, type: string) =>
  new Response(new Uint8Array(bytes), {
    headers: { "content-type": type, "cache-control": "public, max-age=31536000, immutable" },
  });

/** The picture store: files by their key. */
export const pictures: Service = {
  name: "pictures",
  files: true,
  settings: (origin) => ({
    S3_BASE_URL: `${origin}/`,
    S3_DEFALUT_BASE_IMG_URL: `${origin}/`,
    DEFAULT_S3_IMG: index.fallback.key,
  }),
  open: ({ uploads }) => ({
    "GET /*": async ({ params: { rest = "" } }) => {
      const sent = uploads.get(rest);
      if (sent) return found(sent.bytes, sent.type);
      const file = files.get(rest);
      const bytes = file ? await readFile(join(folder, file)).catch(() => null) : null;
      return bytes ? found(bytes, "image/webp") : new Response("No such picture\n", { status: 404 });
    },
  }),
};
