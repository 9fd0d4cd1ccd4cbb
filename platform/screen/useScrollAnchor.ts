import type { RefObject } from "react";
import type { ScrollView, ScrollViewProps } from "react-native";

/**
 * While things are added above, the page keeps its first visible part in place: the first from the given one on.
 */
export const useScrollAnchor = (
  _page: RefObject<ScrollView | null>,
  part: number,
): Pick<ScrollViewProps, "maintainVisibleContentPosition"> => ({
  maintainVisibleContentPosition: { minIndexForVisible: part },
});
