import type { ScrollViewProps } from "react-native";

/** For horizontal scroll views: scrolls to the control that gets keyboard focus. Phones do that without any props. */
export const scrollToFocusProps: Pick<ScrollViewProps, "onFocus"> = {};
