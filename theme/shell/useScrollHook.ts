// Only exported for other projects that import this code. In this app, the header and tab bar are always visible.

import { useContext, useEffect, useRef } from "react";
import { LayoutAnimation, type NativeScrollEvent, type NativeSyntheticEvent } from "react-native";

import { BottomTabBarShowHideContext } from "../../data/contexts";
import { useMotionOff } from "../useMotionOff";
import { useWindowSizes } from "../useWindowSizes";

type ScrollEvent = Pick<NativeSyntheticEvent<Pick<NativeScrollEvent, "contentOffset">>, "nativeEvent">;

const fade = { type: LayoutAnimation.Types.linear, property: LayoutAnimation.Properties.opacity };
const animation = { duration: 300, create: fade, update: fade, delete: fade };

/** Returns a scroll handler that hides the header and tab bar on the way down and shows them on the way up. */
export function useScrollHook({ onScrollCallback }: { onScrollCallback?: (offset: number) => void } = {}) {
  const { showHeaderFooter = true, setShowHeaderFooter } = useContext(BottomTabBarShowHideContext);
  const { hp } = useWindowSizes();
  const isMotionOff = useMotionOff();
  /**
   * `downwardScrollCount` goes up by 1 with each scroll event downwards and down by 1 with each one upwards, within 0 to 5.
   */
  const scrollState = useRef({ downwardScrollCount: 0, offset: 0 });

  useEffect(() => () => setShowHeaderFooter?.(true), [setShowHeaderFooter]);

  /**
   * Hides the header and tab bar at the fourth scroll event downwards. If `areBarsShown` is true, hides them later: at
   * the fifth event, once the list has scrolled by more than 30 % of the window's height.
   */
  const onScroll = ({ nativeEvent }: ScrollEvent, areBarsShown?: boolean) => {
    const { y } = nativeEvent.contentOffset;
    const previousState = scrollState.current;
    const direction = y > 0 && y > previousState.offset ? 1 : y < previousState.offset ? -1 : 0;
    const downwardScrollCount = Math.min(5, Math.max(0, previousState.downwardScrollCount + direction));
    scrollState.current = { downwardScrollCount, offset: y };

    const hasScrolledDown = downwardScrollCount === 5 && y > hp(30);
    const shouldShowBars = y < 10 || (!hasScrolledDown && (downwardScrollCount <= 3 || areBarsShown === true));
    if (shouldShowBars === (areBarsShown ?? showHeaderFooter)) return;
    if (!isMotionOff) LayoutAnimation.configureNext(animation);
    setShowHeaderFooter?.(shouldShowBars);
    onScrollCallback?.(y);
  };

  return { onScroll, showHeaderFooter, setShowHeaderFooter };
}
