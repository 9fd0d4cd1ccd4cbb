import { commonColors } from "../commonColors";
import { contrast, MIN_CONTRAST, getLegibleColor } from "../contrast";
import { palettes, type ThemePalette } from "./palettes";

const getScales = ({ NEUTRAL, ACCENT, SUCCESS, ATTENTION, DANGER }: ThemePalette) =>
  Object.entries({ NEUTRAL, ACCENT, SUCCESS, ATTENTION, DANGER }).map(([name, scale]) => ({
    name,
    steps: Object.values<string>(scale),
  }));

test.each(Object.entries(palettes))(
  "%s: texts stand out from screens and from the tints of their own colour",
  (_, palette) => {
    const faint = getScales(palette).flatMap(({ name, steps }) =>
      steps
        .slice(10)
        .flatMap((text) =>
          [palette.white, ...steps.slice(0, 3)]
            .filter((ground) => contrast(text, ground) < MIN_CONTRAST)
            .map((ground) => `${name}: ${text} on ${ground}, ${contrast(text, ground).toFixed(2)}`),
        ),
    );
    expect(faint).toEqual([]);
  },
);

test.each(Object.entries(palettes))(
  "%s: the labels of fields and buttons, whose colours are fixed, can be read",
  (_, palette) => {
    const { white, secondaryBg, ACCENT } = palette;
    const label = "#6E6E6E";
    for (const [ground, colour] of [
      [white, label],
      [secondaryBg, label],
      [ACCENT.accent9, commonColors.buttonText],
    ] as const)
      expect(contrast(getLegibleColor(ground, colour, palette), ground)).toBeGreaterThanOrEqual(MIN_CONTRAST);
    expect(getLegibleColor("#FFFFFF", label, palette)).toBe(label);
  },
);
