import type { RefObject } from "react";
import type { ScrollView, ScrollViewProps } from "react-native";

/**
 * Keeps the first visible row of a scroll view in place when rows are added above it. Children before `firstRowIndex`,
 * such as a header, don't count as rows.
 */
export const useScrollAnchor = (
  _scrollViewRef: RefObject<ScrollView | null>,
  firstRowIndex: number,
): Pick<ScrollViewProps, "maintainVisibleContentPosition"> => ({
  maintainVisibleContentPosition: { minIndexForVisible: firstRowIndex },
});
