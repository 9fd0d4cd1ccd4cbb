import type { balancedTextProps as native } from "./balancedTextProps";

export const balancedTextProps = { style: { textWrap: "balance" } as object } satisfies typeof native;
