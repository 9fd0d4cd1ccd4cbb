import { ellipse, rect, type Point } from "./path";

type FillOptions = { opacity?: number; multiply?: boolean };
type LineOptions = { opacity?: number; hasFlatEnds?: boolean; dash?: string };
/** `rotation` is in degrees. */
type Placement = { x?: number; y?: number; scale?: number; flip?: boolean; rotation?: number };

/** Drawings are rendered at this scale and then reduced, so that their edges are smooth. */
export const RENDER_SCALE = 2;

/** Builds an SVG that looks like a print: flat shapes, with grainy gradients from `shade` and `glow`. */
export class SvgDrawing {
  private body: string[] = [];
  private defs = new Map<string, string>();
  private count = 0;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {}

  private id = () => `i${this.count++}`;

  fill(d: string, colour: string, { opacity = 1, multiply }: FillOptions = {}) {
    this.body.push(
      `<path d="${d}" fill="${colour}"${opacity < 1 ? ` opacity="${opacity}"` : ""}${multiply ? ' style="mix-blend-mode:multiply"' : ""}/>`,
    );
  }

  background(colour: string) {
    this.fill(rect(-20, -20, this.width + 40, this.height + 40), colour);
  }

  line(d: string, colour: string, width: number, { opacity = 1, hasFlatEnds, dash }: LineOptions = {}) {
    const endAttributes = `stroke-linejoin="round" stroke-linecap="${hasFlatEnds ? "butt" : "round"}"${dash ? ` stroke-dasharray="${dash}"` : ""}`;
    this.body.push(
      `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" opacity="${opacity}" ${endAttributes}/>`,
    );
  }

  /**
   * Fills a shape with a grainy gradient that fades out between two points. With a strength of 2, it only starts to
   * fade in the middle.
   */
  shade(d: string, colour: string, from: Point, to: Point, strength = 1) {
    this.fillWithGrain(
      d,
      colour,
      strength,
      `linearGradient x1="${from[0]}" y1="${from[1]}" x2="${to[0]}" y2="${to[1]}"`,
    );
  }

  /** Fills a shape with a grainy gradient that fades out around a point. */
  glow(d: string, colour: string, [x, y]: Point, radius: number, strength = 1) {
    this.fillWithGrain(d, colour, strength, `radialGradient cx="${x}" cy="${y}" r="${radius}"`);
  }

  private fillWithGrain(d: string, colour: string, strength: number, gradient: string) {
    const id = this.id();
    const filter = `g${colour.slice(1)}`;
    this.defs.set(filter, createGrainFilter(filter, colour, this.width, this.height));
    const solid = `<stop offset="${Math.max(0, 1 - 1 / strength)}" stop-opacity="${Math.min(1, strength)}"/>`;
    const end = `<stop offset="1" stop-opacity="0"/></${gradient.split(" ")[0]}>`;
    this.defs.set(id, `<${gradient} id="${id}" gradientUnits="userSpaceOnUse">${solid}${end}`);
    this.clip(d, () => this.body.push(`<g filter="url(#${filter})"><path d="${d}" fill="url(#${id})"/></g>`));
  }

  clip(d: string, draw: () => void) {
    const id = this.id();
    this.defs.set(id, `<clipPath id="${id}"><path d="${d}"/></clipPath>`);
    this.group(`clip-path="url(#${id})"`, draw);
  }

  place({ x = 0, y = 0, scale = 1, flip, rotation = 0 }: Placement, draw: () => void) {
    this.group(`transform="translate(${x} ${y}) rotate(${rotation}) scale(${flip ? -scale : scale} ${scale})"`, draw);
  }

  /** Draws the shadow of an object that stands at a point. `draw` draws the object at 0, 0. */
  castShadow([x, y]: Point, [dx, dy]: Point, opacity: number, draw: () => void) {
    this.group(
      `transform="matrix(1 0 ${-dx} ${-dy} ${x} ${y})" opacity="${opacity}" style="mix-blend-mode:multiply"`,
      draw,
    );
  }

  multiply(draw: () => void, opacity = 1) {
    this.group(`style="mix-blend-mode:multiply" opacity="${opacity}"`, draw);
  }

  private group(attributes: string, draw: () => void) {
    this.body.push(`<g ${attributes}>`);
    draw();
    this.body.push("</g>");
  }

  /** Draws a sun, moon or lamp with a grainy halo. */
  lamp([x, y]: Point, radius: number, colour: string, halo: string, reach: number, strength = 0.7) {
    this.glow(ellipse(x, y, reach), halo, [x, y], reach, strength);
    this.fill(ellipse(x, y, radius), colour);
  }

  /** Returns the SVG. Its edges are slightly uneven, as if cut by hand. */
  svg() {
    const { width, height } = this;
    const cut = `<filter id="cut" filterUnits="userSpaceOnUse" x="-20" y="-20" width="${width + 40}" height="${height + 40}" color-interpolation-filters="sRGB">
<feTurbulence type="fractalNoise" baseFrequency=".016" numOctaves="2" seed="5"/><feDisplacementMap in="SourceGraphic" scale="${width / 200}" xChannelSelector="R" yChannelSelector="G"/></filter>`;
    return `<svg xmlns="http://www.w3.org/2000/svg" width="${width * RENDER_SCALE}" height="${height * RENDER_SCALE}" viewBox="0 0 ${width} ${height}">
<defs>${cut}${[...this.defs.values()].join("")}</defs><g filter="url(#cut)" style="isolation:isolate">${this.body.join("\n")}</g></svg>`;
  }
}

function createGrainFilter(id: string, colour: string, width: number, height: number) {
  return `<filter id="${id}" filterUnits="userSpaceOnUse" x="-20" y="-20" width="${width + 40}" height="${height + 40}" color-interpolation-filters="sRGB">
<feTurbulence type="fractalNoise" baseFrequency="${width < 500 ? 0.7 : 0.46}" numOctaves="1" seed="${parseInt(colour.slice(1, 3), 16)}"/>
<feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 1.6 0 0 0 -.3" result="noise"/>
<feComposite in="SourceAlpha" in2="noise" operator="arithmetic" k2="1" k3="1" k4="-1"/>
<feComponentTransfer result="dots"><feFuncA type="linear" slope="3.6"/></feComponentTransfer>
<feFlood flood-color="${colour}"/><feComposite in2="dots" operator="in"/></filter>`;
}
