import type { TextInputProps } from "react-native";

/** For a text field of several lines, which grows with its text. Phones' fields do by themselves. */
export const autoGrowInputProps: Pick<TextInputProps, "numberOfLines" | "style"> = {};
