import type { RefObject } from "react";
import type { ScrollView, ScrollViewProps } from "react-native";

/**
 * Keeps the first visible child in place when content is added above it. Ignores children before `firstAnchorIndex`.
 */
export const useScrollAnchor = (
  _scrollView: RefObject<ScrollView | null>,
  firstAnchorIndex: number,
): Pick<ScrollViewProps, "maintainVisibleContentPosition"> => ({
  maintainVisibleContentPosition: { minIndexForVisible: firstAnchorIndex },
});
