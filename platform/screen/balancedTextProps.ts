import type { TextProps } from "react-native";

/** For headlines and quotes: makes their lines similar in length and avoids a single word on the last line. */
export const balancedTextProps: Pick<TextProps, "textBreakStrategy" | "lineBreakStrategyIOS" | "style"> = {
  textBreakStrategy: "balanced",
  lineBreakStrategyIOS: "push-out",
};
