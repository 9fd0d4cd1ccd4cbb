import { commonColors } from "../commonColors";
import { getContrast, MIN_CONTRAST, getLegibleColor } from "../contrast";
import { palettes, type ThemePalette } from "./palettes";

const getScales = ({ NEUTRAL, ACCENT, SUCCESS, ATTENTION, DANGER }: ThemePalette) =>
  Object.entries({ NEUTRAL, ACCENT, SUCCESS, ATTENTION, DANGER }).map(([name, scale]) => ({
    name,
    steps: Object.values<string>(scale),
  }));

test.each(Object.entries(palettes))(
  "%s: texts are legible on the screen and on tints of their own colour",
  (_, palette) => {
    const illegibleTexts = getScales(palette).flatMap(({ name, steps }) =>
      steps
        .slice(10)
        .flatMap((text) =>
          [palette.white, ...steps.slice(0, 3)]
            .filter((background) => getContrast(text, background) < MIN_CONTRAST)
            .map((background) => `${name}: ${text} on ${background}, ${getContrast(text, background).toFixed(2)}`),
        ),
    );
    expect(illegibleTexts).toEqual([]);
  },
);

test.each(Object.entries(palettes))(
  "%s: field labels and button texts with fixed colours are legible",
  (_, palette) => {
    const { white, secondaryBg, ACCENT } = palette;
    const label = "#6E6E6E";
    for (const [background, colour] of [
      [white, label],
      [secondaryBg, label],
      [ACCENT.accent9, commonColors.buttonText],
    ] as const)
      expect(getContrast(getLegibleColor(background, colour, palette), background)).toBeGreaterThanOrEqual(
        MIN_CONTRAST,
      );
    expect(getLegibleColor("#FFFFFF", label, palette)).toBe(label);
  },
);
