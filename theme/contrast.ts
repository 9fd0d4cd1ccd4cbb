import type { ThemePalette } from "./palettes/palettes";

/** Minimum contrast ratio for text (WCAG AA). */
export const MIN_CONTRAST = 4.5;

/** Converts a hex or HSL colour to red, green and blue from 0 to 1. */
function toRgb(colour: string) {
  const [hue = 0, saturation = 0, lightness = 0] = (colour.match(/[\d.]+/g) ?? []).map(Number);
  if (colour.startsWith("#")) return [1, 3, 5].map((start) => parseInt(colour.slice(start, start + 2), 16) / 255);
  const [saturationRatio, lightnessRatio] = [saturation / 100, lightness / 100];
  // Offsets of red, green and blue on the colour wheel, in steps of 30 degrees.
  return [0, 8, 4].map((channelOffset) => {
    const wheelPosition = (channelOffset + hue / 30) % 12;
    return (
      lightnessRatio -
      saturationRatio *
        Math.min(lightnessRatio, 1 - lightnessRatio) *
        Math.max(-1, Math.min(wheelPosition - 3, 9 - wheelPosition, 1))
    );
  });
}

function getLuminance(colour: string) {
  const [red = 0, green = 0, blue = 0] = toRgb(colour).map((value) =>
    value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4,
  );
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

export function getContrast(firstColour: string, secondColour: string) {
  const [dark = 0, light = 0] = [getLuminance(firstColour), getLuminance(secondColour)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

/**
 * Returns the colour if it is legible on the background, otherwise the most similar legible grey of the palette. Use it
 * for colours that don't belong to a palette.
 */
export function getLegibleColor(
  background: string,
  colour: string,
  { NEUTRAL }: Pick<ThemePalette, "NEUTRAL">,
): string {
  if (getContrast(colour, background) >= MIN_CONTRAST) return colour;
  const legibleColors = Object.values<string>(NEUTRAL).filter((step) => getContrast(step, background) >= MIN_CONTRAST);
  return legibleColors.sort((a, b) => getContrast(a, colour) - getContrast(b, colour))[0] ?? colour;
}
