import type { ThemePalette } from "./palettes/palettes";

/** Minimum contrast ratio for text (WCAG AA). */
export const MIN_CONTRAST = 4.5;

/** Converts a hex or HSL colour to red, green and blue from 0 to 1. */
function toRgb(color: string) {
  const [hue = 0, saturation = 0, lightness = 0] = (color.match(/[\d.]+/g) ?? []).map(Number);
  if (color.startsWith("#")) return [1, 3, 5].map((start) => parseInt(color.slice(start, start + 2), 16) / 255);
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

function getLuminance(color: string) {
  const [red = 0, green = 0, blue = 0] = toRgb(color).map((value) =>
    value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4,
  );
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

export function getContrast(firstColor: string, secondColor: string) {
  const [dark = 0, light = 0] = [getLuminance(firstColor), getLuminance(secondColor)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

/**
 * Returns the text colour if it is legible on the background, otherwise the most similar legible grey of the palette.
 * Use it for colours that don't belong to a palette.
 */
export function getLegibleColor(
  background: string,
  textColor: string,
  { NEUTRAL }: Pick<ThemePalette, "NEUTRAL">,
): string {
  if (getContrast(textColor, background) >= MIN_CONTRAST) return textColor;
  const legibleColors = Object.values<string>(NEUTRAL).filter((grey) => getContrast(grey, background) >= MIN_CONTRAST);
  return legibleColors.sort((a, b) => getContrast(a, textColor) - getContrast(b, textColor))[0] ?? textColor;
}
