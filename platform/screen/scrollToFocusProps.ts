import type { ScrollViewProps } from "react-native";

/** For what scrolls sideways. Phones bring what the keyboard reaches into sight by themselves. */
export const scrollToFocusProps: Pick<ScrollViewProps, "onFocus"> = {};
