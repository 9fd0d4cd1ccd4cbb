import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";

/** In heights of the list: how near its end the next page is asked for. */
const NEAR = 1.2;
/** A page that failed is asked for again by a later scroll, but not by every movement of the same one. */
const PATIENCE = 2000;
/** A list that has drawn none of its new rows by then waits for something else, and tells of no new size. */
const DRAWING = 500;

interface Rows {
  length: number;
  answer: { loader?: boolean; failedWith?: number };
  onMore?: () => void;
}

/**
 * Asks for more while the end of a list is near: be it that the reader has come there, that the rows leave room on the
 * screen, or that a page has brought no row to show.
 */
export function useEndReached({ length, answer, onMore }: Rows) {
  const place = useRef({ room: 0, filled: 0, offset: 0, isWhole: false, askedAt: 0 });
  /** How many rows there were when their end was last seen to be near. New ones take room that isn't known at once. */
  const [nearWith, setNearWith] = useState<number | null>(null);

  const ask = useEffectEvent(() => {
    place.current.askedAt = performance.now();
    onMore?.();
  });
  const isNear = !length || nearWith === length;
  const isIdle = !answer.loader && answer.failedWith === undefined;
  useEffect(() => {
    if (isNear && isIdle) ask();
  }, [isNear, isIdle]);

  const move = (change: Partial<typeof place.current>) => {
    const { room, filled, offset, isWhole } = Object.assign(place.current, change);
    const left = filled - offset - room;
    // A list may stop before its last row, until it is given more: whoever has scrolled that far must get on.
    const isNow = isWhole ? left < room * NEAR : offset > 0 && left < 2;
    setNearWith(isNow ? length : null);
    return isNow;
  };
  const look = useEffectEvent(() => void move({}));
  useEffect(() => {
    const timer = setTimeout(look, DRAWING);
    return () => clearTimeout(timer);
  }, [length]);

  return {
    /** Lists draw their rows in steps: only while the last one is there is it known where they end. */
    onLastDrawn() {
      place.current.isWhole = true;
      return () => void (place.current.isWhole = false);
    },
    events: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => void move({ room: nativeEvent.layout.height }),
      onContentSizeChange: (_: number, filled: number) => void move({ filled }),
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        const hasFailed = !answer.loader && answer.failedWith !== undefined;
        if (!move({ offset: nativeEvent.contentOffset.y }) || !hasFailed) return;
        if (performance.now() - place.current.askedAt < PATIENCE) return;
        place.current.askedAt = performance.now();
        onMore?.();
      },
    },
  };
}
