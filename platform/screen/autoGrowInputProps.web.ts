import type { autoGrowInputProps as native } from "./autoGrowInputProps";

/** Browsers begin with so many lines, where phones show no more than that. */
export const autoGrowInputProps = { numberOfLines: 1, style: { fieldSizing: "content" } } as typeof native;
