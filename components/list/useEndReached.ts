import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";

/** In heights of the list: how near its end the next page is asked for. */
const END_THRESHOLD = 1.2;
/** A page that failed is asked for again by a later scroll, but not by every movement of the same one. */
const RETRY_DELAY_MS = 2000;
/** A list that has drawn none of its new rows by then waits for something else, and tells of no new size. */
const RENDER_TIMEOUT_MS = 500;

interface EndReachedOptions {
  length: number;
  result: { loader?: boolean; failedWith?: number };
  onLoadMore?: () => void;
}

/**
 * Asks for more while the end of a list is near: be it that the reader has come there, that the rows leave room on the
 * screen, or that a page has brought no row to show.
 */
export function useEndReached({ length, result, onLoadMore }: EndReachedOptions) {
  const scrollState = useRef({
    viewportHeight: 0,
    contentHeight: 0,
    offset: 0,
    isLastRowMounted: false,
    requestedAt: 0,
  });
  /** How many rows there were when their end was last seen to be near. New ones take room that isn't known at once. */
  const [lengthNearEnd, setLengthNearEnd] = useState<number | null>(null);

  const loadMore = useEffectEvent(() => {
    scrollState.current.requestedAt = performance.now();
    onLoadMore?.();
  });
  const isNear = !length || lengthNearEnd === length;
  const isIdle = !result.loader && result.failedWith === undefined;
  useEffect(() => {
    if (isNear && isIdle) loadMore();
  }, [isNear, isIdle]);

  const updateScrollState = (change: Partial<typeof scrollState.current>) => {
    const { viewportHeight, contentHeight, offset, isLastRowMounted } = Object.assign(scrollState.current, change);
    const left = contentHeight - offset - viewportHeight;
    // A list may stop before its last row, until it is given more: whoever has scrolled that far must get on.
    const isNow = isLastRowMounted ? left < viewportHeight * END_THRESHOLD : offset > 0 && left < 2;
    setLengthNearEnd(isNow ? length : null);
    return isNow;
  };
  const checkEnd = useEffectEvent(() => void updateScrollState({}));
  useEffect(() => {
    const timer = setTimeout(checkEnd, RENDER_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [length]);

  return {
    /** Lists draw their rows in steps: only while the last one is there is it known where they end. */
    onLastRowMount() {
      scrollState.current.isLastRowMounted = true;
      return () => void (scrollState.current.isLastRowMounted = false);
    },
    events: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
        void updateScrollState({ viewportHeight: nativeEvent.layout.height }),
      onContentSizeChange: (_: number, filled: number) => void updateScrollState({ contentHeight: filled }),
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
