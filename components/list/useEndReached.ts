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
 * Asks for more when the reader comes near the end of a list, and while its rows leave room on the screen: a list that
 * can't be scrolled would never come near its end. A page may bring no row at all to show.
 */
export function useEndReached({ length, answer, onMore }: Rows) {
  const [room, setRoom] = useState(0);
  const [filled, setFilled] = useState(0);
  const last = useRef({ length: 0, at: 0 });

  const isIdle = !answer.loader && answer.failedWith === undefined;
  const hasRoom = isIdle && (!length || filled < room);
  const fill = useEffectEvent(() => onMore?.());
  useEffect(() => {
    if (hasRoom) fill();
  }, [hasRoom, length]);

  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout.height),
    onContentSizeChange: (_: number, height: number) => setFilled(height),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
      if (!length || left > layoutMeasurement.height * NEAR) return;
      const now = Date.now();
      if (last.current.length === length && now - last.current.at < PATIENCE) return;
      last.current = { length, at: now };
      onMore?.();
    },
  };
}
