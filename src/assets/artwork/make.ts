/**
 * Generates the app's images from the drawings in this folder: npx tsx src/assets/artwork/make.ts. Run it after
 * changing a drawing, and commit the images.
 */
import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";

import { chromium, type Page } from "@playwright/test";

import { getChromiumOptions } from "../../../journeys/getChromiumOptions";
import { SvgDrawing } from "../../../sandbox/pictures/kit/SvgDrawing";
import { BADGE_SIZE, badges } from "./badges";
import { eyes, logoDrawings, marks, providers, type LogoDrawing, type MarkDrawing, type Provider } from "./logos";
import { SPOT_SIZE, spots } from "./spots";
import { values } from "./values";

const assets = join(__dirname, "..");
const save = (name: string, data: string) =>
  writeFileSync(join(assets, name), Buffer.from(data.replace(/^.*,/, ""), "base64"));

// The functions from here to `renderProvider` run in the browser page.

async function renderSvg({ svg, size, type }: { svg: string; size: number; type: "webp" | "png" }) {
  const image = new Image();
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
  await image.decode();
  const canvas = Object.assign(document.createElement("canvas"), { width: size, height: size });
  const context = canvas.getContext("2d") as CanvasRenderingContext2D;
  context.imageSmoothingQuality = "high";
  context.drawImage(await createImageBitmap(image), 0, 0, size, size);
  return canvas.toDataURL(`image/${type}`, 0.8);
}

function renderLogo({ shapes, colour, word, size, baseline, gap }: LogoDrawing) {
  const canvas = document.createElement("canvas");
  const context = canvas.getContext("2d") as CanvasRenderingContext2D;
  const font = `${size}px Logo`;
  context.font = font;
  const textStart = 98 + gap;
  Object.assign(canvas, { width: Math.ceil(textStart + context.measureText(word).width + 4), height: 148 });
  context.translate(0, 28);
  for (const shape of shapes) {
    context.fillStyle = shape.colour;
    context.fill(new Path2D(shape.d));
  }
  context.font = font;
  context.fillStyle = colour;
  context.fillText(word, textStart, baseline);
  return canvas.toDataURL("image/webp", 0.9);
}

function renderMark({ shapes, share, size = 1024, background }: MarkDrawing) {
  const canvas = Object.assign(document.createElement("canvas"), { width: size, height: size });
  const context = canvas.getContext("2d") as CanvasRenderingContext2D;
  if (background) {
    context.fillStyle = background;
    context.fillRect(0, 0, size, size);
  }
  const scale = (size * share) / 100;
  context.setTransform(scale, 0, 0, scale, (size - 98 * scale) / 2, (size - 100 * scale) / 2);
  for (const shape of shapes) {
    context.fillStyle = shape.colour;
    context.fill(new Path2D(shape.d));
  }
  return canvas.toDataURL("image/png");
}

function renderEye({ colour, lines }: { colour: string; lines: string[] }) {
  const canvas = Object.assign(document.createElement("canvas"), { width: 132, height: 132 });
  const context = canvas.getContext("2d") as CanvasRenderingContext2D;
  context.scale(3, 3);
  Object.assign(context, { strokeStyle: colour, lineWidth: 2.6, lineCap: "round", lineJoin: "round" });
  for (const line of lines) context.stroke(new Path2D(line));
  return canvas.toDataURL("image/png");
}

/** Colours a logo with a conic gradient. Its centre is shifted, so that the bar of Google's G keeps a single colour. */
function renderProvider({ glyph, colours, turns }: Provider) {
  const size = 96;
  const canvas = Object.assign(document.createElement("canvas"), { width: size, height: size });
  const context = canvas.getContext("2d") as CanvasRenderingContext2D;
  Object.assign(context, { font: `${size}px Provider`, textAlign: "center", textBaseline: "middle" });
  context.fillText(String.fromCodePoint(glyph), size / 2, size / 2);
  const gradient = context.createConicGradient(0, size * 0.36, size * 0.58);
  colours.forEach((colour, index) => {
    gradient.addColorStop(turns[index - 1] ?? 0, colour);
    gradient.addColorStop(turns[index] ?? 1, colour);
  });
  context.globalCompositeOperation = "source-in";
  context.fillStyle = gradient;
  context.fillRect(0, 0, size, size);
  return canvas.toDataURL("image/png");
}

const ionicons = "@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Ionicons.ttf";

async function renderImages(page: Page) {
  for (const [name, file] of [
    ["Logo", join(assets, "fonts/QuatroSlab-Bold.ttf")],
    ["Provider", require.resolve(ionicons)],
  ] as const)
    await page.evaluate(
      async ([family, data]) => {
        document.fonts.add(await new FontFace(family as string, `url(data:font/ttf;base64,${data})`).load());
      },
      [name, readFileSync(file).toString("base64")],
    );
  for (const [name, logo] of Object.entries(logoDrawings))
    save(`images/${name}.webp`, await page.evaluate(renderLogo, logo));
  for (const [name, mark] of Object.entries(marks))
    save(`images/${name}.png`, await page.evaluate(renderMark, mark as MarkDrawing));
  for (const [name, eye] of Object.entries(eyes)) save(`icons/${name}.png`, await page.evaluate(renderEye, eye));
  for (const [name, provider] of Object.entries(providers))
    save(`icons/${name}.png`, await page.evaluate(renderProvider, provider));
  for (const { drawings, folder = "images", drawingSize, size = drawingSize, type = "webp" as const } of [
    { drawings: spots, drawingSize: SPOT_SIZE },
    { drawings: values, folder: "about-icon", drawingSize: SPOT_SIZE, size: SPOT_SIZE / 2 },
    { drawings: badges, drawingSize: BADGE_SIZE, type: "png" as const },
  ])
    for (const [name, draw] of Object.entries(drawings)) {
      const drawing = new SvgDrawing(drawingSize, drawingSize);
      draw(drawing);
      save(`${folder}/${name}.${type}`, await page.evaluate(renderSvg, { svg: drawing.svg(), size, type }));
    }
}

async function main() {
  const browser = await chromium.launch(getChromiumOptions());
  await renderImages(await browser.newPage()).finally(() => browser.close());
}

void main();
