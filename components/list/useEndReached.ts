import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";

/** In heights of the list: how near its end the next page is asked for. */
const NEAR = 1.2;
/** A page that failed is asked for again by a later scroll, but not by every movement of the same one. */
const PATIENCE = 2000;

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
  const place = useRef({ room: 0, filled: 0, offset: 0, askedAt: 0 });
  const [isNear, setIsNear] = useState(true);

  const ask = useEffectEvent(() => {
    place.current.askedAt = Date.now();
    onMore?.();
  });
  const isIdle = !answer.loader && answer.failedWith === undefined;
  useEffect(() => {
    if (isNear && isIdle) ask();
  }, [isNear, isIdle, length]);

  const move = (change: Partial<typeof place.current>) => {
    const { room, filled, offset } = Object.assign(place.current, change);
    const isNow = filled - offset - room < room * NEAR;
    setIsNear(isNow);
    return isNow;
  };

  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => void move({ room: nativeEvent.layout.height }),
    onContentSizeChange: (_: number, filled: number) => void move({ filled }),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const hasFailed = !answer.loader && answer.failedWith !== undefined;
      if (!move({ offset: nativeEvent.contentOffset.y }) || !hasFailed) return;
      if (Date.now() - place.current.askedAt < PATIENCE) return;
      place.current.askedAt = Date.now();
      onMore?.();
    },
  };
}
