import type { TextInputProps } from "react-native";

/** For a multiline input that grows with its text. Native inputs do that without any props. */
export const autoGrowInputProps: Pick<TextInputProps, "numberOfLines" | "style"> = {};
