import type { ScrollViewProps } from "react-native";

/** For a list whose row heights change when the phone is rotated: keeps the visible rows on the screen. */
export const rotationAnchorProps: Pick<ScrollViewProps, "maintainVisibleContentPosition" | "onLayout"> = {
  maintainVisibleContentPosition: { minIndexForVisible: 0 },
};
