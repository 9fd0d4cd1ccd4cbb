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
        .flatMap((textColor) =>
          [palette.white, ...steps.slice(0, 3)]
            .filter((background) => getContrast(textColor, background) < MIN_CONTRAST)
            .map(
              (background) =>
                `${name}: ${textColor} on ${background}, ${getContrast(textColor, background).toFixed(2)}`,
            ),
        ),
    );
    expect(illegibleTexts).toEqual([]);
  },
);

test.each(Object.entries(palettes))(
  "%s: field labels and button texts with fixed colours are legible",
  (_, palette) => {
    const { white, secondaryBg, ACCENT } = palette;
    const labelColor = "#6E6E6E";
    for (const [background, textColor] of [
      [white, labelColor],
      [secondaryBg, labelColor],
      [ACCENT.accent9, commonColors.buttonText],
    ] as const)
      expect(getContrast(getLegibleColor(background, textColor, palette), background)).toBeGreaterThanOrEqual(
        MIN_CONTRAST,
      );
    expect(getLegibleColor("#FFFFFF", labelColor, palette)).toBe(labelColor);
  },
);
