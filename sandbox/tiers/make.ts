/** Generates the badges of the tiers and plans: npx tsx sandbox/tiers/make.ts */
import { mkdirSync, writeFileSync } from "node:fs";
import { join } from "node:path";

import { chromium } from "@playwright/test";

import { getChromiumOptions } from "../../journeys/getChromiumOptions";
import { ink } from "../pictures/kit/inks";

const IMAGE_SIZE = 480;

/** Colours of a badge. Each badge shows a flower with rings of petals. */
interface BadgeColours {
  background: string;
  petalColours: readonly string[];
}

const tierColours: BadgeColours = { background: ink.paper, petalColours: [ink.vermilion, ink.marigold, ink.teal] };
const planColours: BadgeColours = { background: ink.paper, petalColours: [ink.indigo, ink.denim, ink.marigold] };
const selectedPlanColours: BadgeColours = {
  background: ink.vermilion,
  petalColours: [ink.paper, ink.marigold, ink.brick],
};
const darkPlanColours: BadgeColours = { background: ink.night, petalColours: [ink.marigold, ink.sea, ink.rose] };

function drawRing(innerRadius: number, outerRadius: number, petalCount: number, colour: string) {
  const width = (Math.PI * (innerRadius + outerRadius)) / petalCount / 2;
  const middleRadius = (innerRadius + outerRadius) / 2;
  const petal = `M0 ${-innerRadius}Q${width} ${-middleRadius} 0 ${-outerRadius}Q${-width} ${-middleRadius} 0 ${-innerRadius}Z`;
  return Array.from(
    { length: petalCount },
    (_, i) => `<path d="${petal}" fill="${colour}" transform="rotate(${(360 / petalCount) * i})"/>`,
  ).join("");
}

/** Draws a badge with rings of petals. Each higher tier has one more ring. */
function drawBadge(tier: number, { background, petalColours }: BadgeColours) {
  const centreRadius = 26;
  const ringWidth = 176 / (tier + 1);
  const rings = Array.from({ length: tier + 1 }, (_, i) =>
    drawRing(
      centreRadius + i * ringWidth,
      centreRadius + (i + 1) * ringWidth + 6,
      8 + i * 4,
      petalColours[i % petalColours.length] ?? background,
    ),
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${IMAGE_SIZE}" height="${IMAGE_SIZE}" viewBox="-240 -240 480 480">
<circle r="236" fill="${background}"/><circle r="222" fill="none" stroke="${petalColours[0]}" stroke-width="5"/>
${rings.join("")}<circle r="${centreRadius - 8}" fill="${petalColours[0]}"/></svg>`;
}

const badges = Object.fromEntries([
  ...["tavrin", "morvel", "quessa", "dolmer", "saphen", "ulthane"].map((name, i) => [name, drawBadge(i, tierColours)]),
  ...["varnel", "lisquen", "ordane", "pemberlo", "castrevan"].flatMap((name, i) => [
    [name, drawBadge(i, planColours)],
    [`${name}-selected`, drawBadge(i, selectedPlanColours)],
    [`${name}-dark`, drawBadge(i, darkPlanColours)],
  ]),
]) as Record<string, string>;

/** Runs in the browser. */
async function toWebp(svg: string) {
  const image = new Image();
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
  await image.decode();
  const canvas = Object.assign(document.createElement("canvas"), { width: image.width, height: image.height });
  canvas.getContext("2d")?.drawImage(image, 0, 0);
  return canvas.toDataURL("image/webp", 0.8).replace(/^.*,/, "");
}

async function createBadges() {
  const folder = join(__dirname, "files");
  mkdirSync(folder, { recursive: true });
  const browser = await chromium.launch(getChromiumOptions());
  try {
    const page = await browser.newPage();
    for (const [name, svg] of Object.entries(badges)) {
      writeFileSync(join(folder, `${name}.webp`), Buffer.from(await page.evaluate(toWebp, svg), "base64"));
    }
  } finally {
    await browser.close();
  }
}

void createBadges();
