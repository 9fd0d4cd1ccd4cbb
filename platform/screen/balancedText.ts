import type { TextProps } from "react-native";

/** For headlines: lines of like length, and no single word on the last. */
export const balancedText: Pick<TextProps, "textBreakStrategy" | "style"> = { textBreakStrategy: "balanced" };
