import { act, renderHook } from "@testing-library/react-native";
import { useState, type PropsWithChildren } from "react";
import { Dimensions } from "react-native";

import { BottomTabBarShowHideContext } from "../../data/contexts";
import { useScrollHook } from "./useScrollHook";

let isShown = true;

function Root({ children }: PropsWithChildren) {
  const [showHeaderFooter, setShowHeaderFooter] = useState(true);
  isShown = showHeaderFooter;
  return (
    <BottomTabBarShowHideContext value={{ showHeaderFooter, setShowHeaderFooter }}>
      {children}
    </BottomTabBarShowHideContext>
  );
}

const page = Dimensions.get("window").height;
const below = (count: number, start = page) => Array.from({ length: count }, (_, step) => start + step);

/** Scrolls through the offsets. `passesIsShown` is whether the screen passes the second argument. */
function scroll(offsets: readonly number[], passesIsShown: boolean) {
  const hook = renderHook(() => useScrollHook(), { wrapper: Root });
  for (const y of offsets)
    act(() =>
      hook.result.current.onScroll(
        { nativeEvent: { contentOffset: { x: 0, y } } },
        passesIsShown ? isShown : undefined,
      ),
    );
  return hook;
}

test.each([
  ["four scrolls down a long page", below(4), true, true],
  ["five scrolls down a long page", below(5), true, false],
  ["five scrolls near the top", below(5, 20), true, true],
  ["then one scroll up", [...below(5), page], true, false],
  ["then two scrolls up", [...below(5), page + 2, page], true, true],
  ["then a jump to the top", [...below(9), 0], true, true],
  ["three scrolls down, without isShown", below(3), false, true],
  ["four scrolls down, without isShown", below(4), false, false],
])("%s", (_, offsets, passesIsShown, shown) => {
  scroll(offsets, passesIsShown);
  expect(isShown).toBe(shown);
});

test("shows the bars again when the screen closes", () => {
  const setShowHeaderFooter = jest.fn();
  const { unmount } = renderHook(() => useScrollHook(), {
    wrapper: ({ children }: PropsWithChildren) => (
      <BottomTabBarShowHideContext value={{ showHeaderFooter: false, setShowHeaderFooter }}>
        {children}
      </BottomTabBarShowHideContext>
    ),
  });
  expect(setShowHeaderFooter).not.toHaveBeenCalled();
  unmount();
  expect(setShowHeaderFooter).toHaveBeenCalledWith(true);
});
