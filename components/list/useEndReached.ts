import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";

/** Distance from the end at which the next page is requested, as a multiple of the list's height. */
const END_THRESHOLD = 1.2;
/** If a page has failed to load, scrolling requests the page again, but only after this delay. */
const RETRY_DELAY_MS = 2000;
/**
 * Delay after a change of `rowCount`, before another check whether the end is near. The check is needed because
 * `FlatList` sends no event if it doesn't render any of the new rows immediately.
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
   * `rowCount` when the list was last measured, or null if its end wasn't near. After new rows have arrived, this no
   * longer equals `rowCount`, so the next page isn't requested until the list has been measured again.
   */
  const [rowCountNearEnd, setRowCountNearEnd] = useState<number | null>(null);

  const loadMore = useEffectEvent(() => {
    scrollState.current.requestedAt = performance.now();
    onLoadMore?.();
  });
  const shouldLoadMore = !rowCount || rowCountNearEnd === rowCount;
  /** Also false after a failure: `onScroll` retries the request. */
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
    /**
     * Call this when the last row mounts. `FlatList` renders rows in batches, so the height of the list is unknown
     * until then. Returns a function to call when the row unmounts.
     */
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
