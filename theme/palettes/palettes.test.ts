import { palettes, type ThemePalette } from "./palettes";

const LEGIBLE = 4.5;

/** Red, green and blue from 0 to 1. */
function channels(colour: string) {
  const [hue = 0, saturation = 0, lightness = 0] = (colour.match(/[\d.]+/g) ?? []).map(Number);
  if (colour.startsWith("#")) return [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16) / 255);
  const [strength, light] = [saturation / 100, lightness / 100];
  return [0, 8, 4].map((shift) => {
    const turn = (shift + hue / 30) % 12;
    return light - strength * Math.min(light, 1 - light) * Math.max(-1, Math.min(turn - 3, 9 - turn, 1));
  });
}

function luminance(colour: string) {
  const [red = 0, green = 0, blue = 0] = channels(colour).map((value) =>
    value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4,
  );
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(one: string, other: string) {
  const [dark = 0, light = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

const scalesOf = ({ NEUTRAL, ACCENT, SUCCESS, ATTENTION, DANGER }: ThemePalette) =>
  Object.entries({ NEUTRAL, ACCENT, SUCCESS, ATTENTION, DANGER }).map(([name, scale]) => ({
    name,
    steps: Object.values<string>(scale),
  }));

test.each(Object.entries(palettes))(
  "%s: texts stand out from screens and from the tints of their own colour",
  (_, palette) => {
    const faint = scalesOf(palette).flatMap(({ name, steps }) =>
      steps
        .slice(10)
        .flatMap((text) =>
          [palette.white, ...steps.slice(0, 3)]
            .filter((ground) => contrast(text, ground) < LEGIBLE)
            .map((ground) => `${name}: ${text} on ${ground}, ${contrast(text, ground).toFixed(2)}`),
        ),
    );
    expect(faint).toEqual([]);
  },
);
