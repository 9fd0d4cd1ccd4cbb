import type { ScrollViewProps } from "react-native";

/** For a list whose rows change their height when the phone is turned: what the reader sees stays in front. */
export const rotationAnchorProps: Pick<ScrollViewProps, "maintainVisibleContentPosition" | "onLayout"> = {
  maintainVisibleContentPosition: { minIndexForVisible: 0 },
};
