import type { autoGrowInputProps as native } from "./autoGrowInputProps";

/** In browsers, `numberOfLines` is the initial height. On phones, it would be the maximum. */
export const autoGrowInputProps = { numberOfLines: 1, style: { fieldSizing: "content" } } as typeof native;
