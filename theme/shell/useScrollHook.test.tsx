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

/** Scrolls through the offsets; `knows` says whether the screen tells what it shows. */
function scroll(offsets: readonly number[], knows: boolean) {
  const hook = renderHook(() => useScrollHook(), { wrapper: Root });
  for (const y of offsets)
    act(() =>
      hook.result.current.onScroll({ nativeEvent: { contentOffset: { x: 0, y } } }, knows ? isShown : undefined),
    );
  return hook;
}

test.each([
  ["four moves down a long page", below(4), true, true],
  ["five moves down a long page", below(5), true, false],
  ["five moves near the top", below(5, 20), true, true],
  ["then one move up", [...below(5), page], true, false],
  ["then two moves up", [...below(5), page + 2, page], true, true],
  ["then a jump to the top", [...below(9), 0], true, true],
  ["three moves down, unknown to the screen", below(3), false, true],
  ["four moves down, unknown to the screen", below(4), false, false],
])("%s", (_, offsets, knows, shown) => {
  scroll(offsets, knows);
  expect(isShown).toBe(shown);
});

test("a screen that closes brings the bars back", () => {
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
