import type { balancedText as phoneSide } from "./balancedText";

export const balancedText = { style: { textWrap: "balance" } as object } satisfies typeof phoneSide;
