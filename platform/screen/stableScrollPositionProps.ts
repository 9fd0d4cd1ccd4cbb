import type { ScrollViewProps } from "react-native";

/** Props for a list whose row heights change when the phone is rotated. They keep the visible rows on the screen. */
export const stableScrollPositionProps: Pick<ScrollViewProps, "maintainVisibleContentPosition" | "onLayout"> = {
  maintainVisibleContentPosition: { minIndexForVisible: 0 },
};
