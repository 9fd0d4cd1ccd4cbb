/*
 * Draws product images as SVG text. Each entry of the table returns the markup for one kind of
 * product in a given colour, and drawProduct puts it on a common background of 600 by 600. SVG
 * paints in document order, so within a drawing the parts that come later cover the earlier ones.
 */
import { ink } from "../../pictures/kit/inks";

const drawShape = (d: string, fill: string, attributes = "") => `<path d="${d}" fill="${fill}" ${attributes}/>`;
const drawLine = (d: string, colour: string, width = 10) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * The text is centred on x = 300, the middle of the canvas, and y is its baseline.
 */
const drawLogo = (y: number, colour: string, size = 44) =>
  `<text x="300" y="${y}" text-anchor="middle" font-family="Georgia, serif" font-weight="700" font-size="${size}" fill="${colour}">kesto</text>`;

/**
 * The keys also define DrawingName, so a new drawing needs no change elsewhere in the types.
 */
const drawings = {
  // The handle comes first, so that the body, which reaches to x = 410, hides its round ends at x
  // = 400.
  mug: (colour: string) =>
    drawLine("M400 230h30c70 0 70 130 0 130h-30", colour, 32) +
    drawShape("M180 170h230v220a50 50 0 0 1-50 50h-130a50 50 0 0 1-50-50Z", colour) +
    drawShape("M180 170h230v26h-230Z", ink.umber) +
    drawLogo(330, ink.paper, 60),
  flask: (colour: string) =>
    drawShape(
      "M235 200h130a20 20 0 0 1 20 20v250a30 30 0 0 1-30 30h-110a30 30 0 0 1-30-30v-250a20 20 0 0 1 20-20Z",
      colour,
    ) +
    drawShape("M250 110h100v80h-100Z", ink.night) +
    drawShape("M215 250h170v14h-170ZM215 440h170v14h-170Z", ink.paper) +
    drawLogo(365, ink.paper, 50),
  soap: (colour: string) =>
    [0, 1, 2]
      .map((i) => {
        // Bars start at 170, 265 and 360. Each is 80 high, which leaves a gap of 15.
        const y = 170 + i * 95;
        // Only the first bar takes the product's colour; the other two are fixed.
        const fill = [colour, ink.marigold, ink.rose][i] ?? colour;
        return `<rect x="${170 + i * 12}" y="${y}" width="250" height="80" rx="34" fill="${fill}"/><rect x="${200 + i * 12}" y="${y + 20}" width="190" height="40" rx="18" fill="none" stroke="${ink.paper}" stroke-width="6"/>`;
      })
      .join(""),
  box: (colour: string) =>
    drawShape("M150 250h300v220h-300Z", colour) +
    drawShape("M135 200h330v60h-330Z", ink.umber) +
    drawShape("M280 200h40v270h-40Z", ink.paper) +
    drawLine("M300 198c-90-10-100-90-40-80 30 6 40 50 40 80 0-30 10-74 40-80 60-10 50 70-40 80", ink.paper, 14),
  tote: (colour: string) =>
    drawLine("M230 240v-60c0-80 140-80 140 0v60", ink.umber, 16) +
    drawShape("M165 220h270l20 280h-310Z", colour) +
    drawLogo(390, ink.vermilion, 72),
  shirt: (colour: string) =>
    drawShape("M225 120 110 180l45 105 50-22v235h190V263l50 22 45-105-115-60c-20 50-130 50-150 0Z", colour) +
    drawLine("M225 120c20 50 130 50 150 0", ink.paper, 8) +
    drawLogo(330, ink.paper, 46),
  // From back to front: frame, paper, picture, sun and hills. The logo sits on the strip of paper
  // below the picture, which ends at y = 420.
  print: (colour: string) =>
    drawShape("M150 90h300v420h-300Z", ink.umber) +
    drawShape("M164 104h272v392h-272Z", "#fffaf0") +
    drawShape("M190 130h220v290h-220Z", colour) +
    `<circle cx="350" cy="200" r="34" fill="${ink.paper}"/>` +
    drawShape("M190 420v-90l60-60 50 50 60-80 50 60v120Z", ink.night, 'opacity=".55"') +
    drawLogo(468, ink.umber, 26),
  notebook: (colour: string) =>
    drawShape("M190 110h220a20 20 0 0 1 20 20v340a20 20 0 0 1-20 20h-220Z", colour) +
    drawShape("M170 110h40v380h-40Z", ink.umber) +
    drawShape("M245 190h150v90h-150Z", ink.paper) +
    drawLogo(250, ink.umber, 40),
};

export type DrawingName = keyof typeof drawings;
/**
 * Narrows a plain string to a valid key. Object.hasOwn ignores inherited names such as "toString",
 * which the in operator would accept.
 */
export const isDrawingName = (name: string): name is DrawingName => Object.hasOwn(drawings, name);

/** Draws the product image as an SVG. */
export function drawProduct(name: DrawingName, colour: string) {
  // Expects the name of an ink, not a CSS colour: "teal" is looked up, while "#008080" or an
  // unknown name becomes indigo.
  const fill = Object.hasOwn(ink, colour) ? ink[colour as keyof typeof ink] : ink.indigo;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="600" viewBox="0 0 600 600">
<rect width="600" height="600" fill="#f6f1e6"/><ellipse cx="300" cy="508" rx="190" ry="16" fill="${ink.sand}"/>${drawings[name](fill)}</svg>`;
}
