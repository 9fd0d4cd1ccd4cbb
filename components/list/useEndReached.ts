import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";

/** Distance from the end at which the next page is requested, as a multiple of the list's height. */
const END_THRESHOLD = 1.2;
/** Minimum time before further scrolling requests a failed page again. */
const RETRY_DELAY_MS = 2000;
/**
 * Delay after a change of `rowCount` before checking whether the end is near. Events alone aren't enough: `FlatList`
 * reports no new content size if it hasn't rendered any of the new rows.
 */
const END_CHECK_DELAY_MS = 500;

interface EndReachedOptions {
  rowCount: number;
  /** Status of the last request: see `RequestStates`. */
  result: { loader?: boolean; failedWith?: number };
  onLoadMore?: () => void;
}

/**
 * Loads the next page while the end of the list is near: after a scroll, if the rows don't fill the screen, or if the
 * last page was empty.
 */
export function useEndReached({ rowCount, result, onLoadMore }: EndReachedOptions) {
  const scrollState = useRef({
    viewportHeight: 0,
    contentHeight: 0,
    offset: 0,
    isLastRowMounted: false,
    requestedAt: 0,
  });
  /**
   * Value of `rowCount` when the end of the list was near, or null if it wasn't. If `rowCount` has changed since, the
   * new rows must be measured first.
   */
  const [rowCountNearEnd, setRowCountNearEnd] = useState<number | null>(null);

  const loadMore = useEffectEvent(() => {
    scrollState.current.requestedAt = performance.now();
    onLoadMore?.();
  });
  const shouldLoadMore = !rowCount || rowCountNearEnd === rowCount;
  const isIdle = !result.loader && result.failedWith === undefined;
  useEffect(() => {
    if (shouldLoadMore && isIdle) loadMore();
  }, [shouldLoadMore, isIdle]);

  const updateScrollState = (change: Partial<typeof scrollState.current>) => {
    const { viewportHeight, contentHeight, offset, isLastRowMounted } = Object.assign(scrollState.current, change);
    const remainingHeight = contentHeight - offset - viewportHeight;
    // If `FlatList` hasn't rendered its last row yet, load the next page only at the very end of the rendered rows.
    const isNearEnd = isLastRowMounted
      ? remainingHeight < viewportHeight * END_THRESHOLD
      : offset > 0 && remainingHeight < 2;
    setRowCountNearEnd(isNearEnd ? rowCount : null);
    return isNearEnd;
  };
  const checkEnd = useEffectEvent(() => void updateScrollState({}));
  useEffect(() => {
    const timer = setTimeout(checkEnd, END_CHECK_DELAY_MS);
    return () => clearTimeout(timer);
  }, [rowCount]);

  return {
    /** `FlatList` renders its rows in batches, so its end is only known while the last row is mounted. */
    onLastRowMount() {
      scrollState.current.isLastRowMounted = true;
      return () => void (scrollState.current.isLastRowMounted = false);
    },
    eventHandlers: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
        void updateScrollState({ viewportHeight: nativeEvent.layout.height }),
      onContentSizeChange: (_: number, contentHeight: number) => void updateScrollState({ contentHeight }),
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        const hasFailed = !result.loader && result.failedWith !== undefined;
        if (!updateScrollState({ offset: nativeEvent.contentOffset.y }) || !hasFailed) return;
        if (performance.now() - scrollState.current.requestedAt < RETRY_DELAY_MS) return;
        scrollState.current.requestedAt = performance.now();
        onLoadMore?.();
      },
    },
  };
}
