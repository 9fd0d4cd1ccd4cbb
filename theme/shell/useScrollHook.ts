// Only exported for other projects that import this code. In this app, the header and tab bar are always visible.

import { useContext, useEffect, useRef } from "react";
import { LayoutAnimation, type NativeScrollEvent, type NativeSyntheticEvent } from "react-native";

import { BottomTabBarShowHideContext } from "../../data/contexts";
import { useMotionOff } from "../useMotionOff";
import { useWindowSizes } from "../useWindowSizes";

type ScrollEvent = Pick<NativeSyntheticEvent<Pick<NativeScrollEvent, "contentOffset">>, "nativeEvent">;

const fade = { type: LayoutAnimation.Types.linear, property: LayoutAnimation.Properties.opacity };
const animation = { duration: 300, create: fade, update: fade, delete: fade };

/** Hides the header and the tab bar when the user scrolls down, and shows them when they scroll up. */
export function useScrollHook({ onScrollCallback }: { onScrollCallback?: (offset: number) => void } = {}) {
  const { showHeaderFooter = true, setShowHeaderFooter } = useContext(BottomTabBarShowHideContext);
  const { hp } = useWindowSizes();
  const isMotionOff = useMotionOff();
  /**
   * `downCount` increases by 1 with each scroll event downwards and decreases by 1 with each one upwards, from 0 to 5.
   */
  const scrollState = useRef({ downCount: 0, offset: 0 });

  useEffect(() => () => setShowHeaderFooter?.(true), [setShowHeaderFooter]);

  /**
   * Hides the header and tab bar when `downCount` reaches 4. Callers can pass `isShown`: whether both are visible now.
   * If it is true, hides them later: when `downCount` is 5 and the user has scrolled down by more than 30 % of the
   * window's height.
   */
  const onScroll = ({ nativeEvent }: ScrollEvent, isShown?: boolean) => {
    const { y } = nativeEvent.contentOffset;
    const previousState = scrollState.current;
    const direction = y > 0 && y > previousState.offset ? 1 : y < previousState.offset ? -1 : 0;
    const downCount = Math.min(5, Math.max(0, previousState.downCount + direction));
    scrollState.current = { downCount, offset: y };

    const hasScrolledDown = downCount === 5 && y > hp(30);
    const isVisible = y < 10 || (!hasScrolledDown && (downCount <= 3 || isShown === true));
    if (isVisible === (isShown ?? showHeaderFooter)) return;
    if (!isMotionOff) LayoutAnimation.configureNext(animation);
    setShowHeaderFooter?.(isVisible);
    onScrollCallback?.(y);
  };

  return { onScroll, showHeaderFooter, setShowHeaderFooter };
}
