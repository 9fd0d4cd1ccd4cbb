import type { growingField as onPhones } from "./growingField";

/** Browsers begin with so many lines, where phones show no more than that. */
export const growingField = { numberOfLines: 1, style: { fieldSizing: "content" } } as typeof onPhones;
