/** Generates all sample images, or those with the given names: npx tsx sandbox/pictures/make.ts [NAME…] */
import { mkdirSync, writeFileSync } from "node:fs";
import { join } from "node:path";

import { chromium, type Page } from "@playwright/test";

import { getChromiumOptions } from "../../journeys/getChromiumOptions";
import { catalogue } from "./catalogue";
import { SvgDrawing } from "./kit/SvgDrawing";
import { scenes } from "./scenes";
import { writeIndex } from "./index";

const PAGE_COUNT = 4;
/**
 * Compared with the size of the decoded image, not with its longer Base64 text.
 */
const MAX_BYTES = 88_000;

/** Converts a drawing to WebP, in the best quality that fits the size limit. Runs in the browser. */
async function toWebp({ svg, width, height, limit }: { svg: string; width: number; height: number; limit: number }) {
  const image = new Image();
  // The encoding is needed because a raw `#`, as in the hex colours, would end the data in a URL.
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
  await image.decode();
  const canvas = Object.assign(document.createElement("canvas"), { width, height });
  const context = canvas.getContext("2d") as CanvasRenderingContext2D;
  context.imageSmoothingQuality = "high";
  context.drawImage(await createImageBitmap(image), 0, 0, width, height);
  let data = "";
  // Tries lower qualities until the picture fits. If none does, the result of the last attempt is
  // returned although it exceeds the limit.
  for (let quality = 0.86; quality > 0.3; quality -= 0.07) {
    data = canvas.toDataURL("image/webp", quality).replace(/^.*,/, "");
    // Base64 uses four characters for three bytes, so 88,000 bytes correspond to about 117,333
    // characters.
    if (data.length * 0.75 < limit) break;
  }
  return data;
}

async function savePicture(page: Page, name: string) {
  const entry = catalogue[name];
  const draw = scenes[name];
  if (!entry || !draw) throw new Error(`No picture is called "${name}".`);
  const { width, height } = entry;
  const drawing = new SvgDrawing(width, height);
  draw(drawing);
  // Playwright sends the source of `toWebp` to the browser, where the constants of this module do
  // not exist, so the limit travels as an argument.
  const data = await page.evaluate(toWebp, { svg: drawing.svg(), width, height, limit: MAX_BYTES });
  writeFileSync(join(__dirname, "files", `${name}.webp`), Buffer.from(data, "base64"));
}

async function createPictures() {
  mkdirSync(join(__dirname, "files"), { recursive: true });
  writeIndex(__dirname);
  const names = process.argv.length > 2 ? process.argv.slice(2) : Object.keys(catalogue);
  const browser = await chromium.launch(getChromiumOptions());
  try {
    // The pages share one queue. `shift` removes a name before the next `await`, so no two pages
    // get the same entry, and a page stops when the queue is empty.
    await Promise.all(
      Array.from({ length: PAGE_COUNT }, async () => {
        const page = await browser.newPage();
        for (let name = names.shift(); name; name = names.shift()) await savePicture(page, name);
      }),
    );
  } finally {
    // Also runs when a picture fails, so that no browser process is left behind.
    await browser.close();
  }
}

void createPictures();
