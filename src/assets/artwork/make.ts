/** Prints the app's own pictures: npx tsx src/assets/artwork/make.ts. Run it to change them, and commit what it writes. */
import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";

import { chromium as playwright, type Page } from "@playwright/test";

import { chromium } from "../../../journeys/chromium";
import { Sheet } from "../../../sandbox/pictures/kit/sheet";
import { eyes, logos, type Logo } from "./logos";
import { SPOT, spots } from "./spots";

const assets = join(__dirname, "..");
const save = (name: string, data: string) => writeFileSync(join(assets, name), Buffer.from(data.replace(/^.*,/, ""), "base64"));

/** These run in the page. */
async function printSpot({ svg, size }: { svg: string; size: number }) {
  const image = new Image();
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
  await image.decode();
  const canvas = Object.assign(document.createElement("canvas"), { width: size, height: size });
  const context = canvas.getContext("2d") as CanvasRenderingContext2D;
  context.imageSmoothingQuality = "high";
  context.drawImage(await createImageBitmap(image), 0, 0, size, size);
  return canvas.toDataURL("image/webp", 0.8);
}

function printLogo({ shapes, colour, word, size, baseline, gap }: Logo) {
  const canvas = document.createElement("canvas");
  const context = canvas.getContext("2d") as CanvasRenderingContext2D;
  const font = `${size}px Logo`;
  context.font = font;
  const before = 98 + gap;
  Object.assign(canvas, { width: Math.ceil(before + context.measureText(word).width + 4), height: 148 });
  context.translate(0, 28);
  for (const shape of shapes) {
    context.fillStyle = shape.colour;
    context.fill(new Path2D(shape.d));
  }
  context.font = font;
  context.fillStyle = colour;
  context.fillText(word, before, baseline);
  return canvas.toDataURL("image/webp", 0.9);
}

function printEye({ colour, lines }: { colour: string; lines: string[] }) {
  const canvas = Object.assign(document.createElement("canvas"), { width: 132, height: 132 });
  const context = canvas.getContext("2d") as CanvasRenderingContext2D;
  context.scale(3, 3);
  Object.assign(context, { strokeStyle: colour, lineWidth: 2.6, lineCap: "round", lineJoin: "round" });
  for (const line of lines) context.stroke(new Path2D(line));
  return canvas.toDataURL("image/png");
}

async function print(page: Page) {
  const font = readFileSync(join(assets, "fonts/QuatroSlab-Bold.ttf")).toString("base64");
  await page.evaluate(async (data) => {
    document.fonts.add(await new FontFace("Logo", `url(data:font/ttf;base64,${data})`).load());
  }, font);
  for (const [name, logo] of Object.entries(logos)) save(`images/${name}.webp`, await page.evaluate(printLogo, logo));
  for (const [name, eye] of Object.entries(eyes)) save(`icons/${name}.png`, await page.evaluate(printEye, eye));
  for (const [name, draw] of Object.entries(spots)) {
    const sheet = new Sheet(SPOT, SPOT);
    draw(sheet);
    save(`images/${name}.webp`, await page.evaluate(printSpot, { svg: sheet.svg(), size: SPOT }));
  }
}

async function main() {
  const browser = await playwright.launch(chromium());
  await print(await browser.newPage()).finally(() => browser.close());
}

void main();
