import type { TextProps } from "react-native";

/** For headlines and quotes: lines of like length, and no single word on the last. */
export const balancedTextProps: Pick<TextProps, "textBreakStrategy" | "lineBreakStrategyIOS" | "style"> = {
  textBreakStrategy: "balanced",
  lineBreakStrategyIOS: "push-out",
};
