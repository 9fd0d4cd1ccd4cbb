import { act, renderHook } from "@testing-library/react-native";
import { useState, type PropsWithChildren } from "react";
import { Dimensions } from "react-native";

import { BottomTabBarShowHideContext } from "../../data/contexts";
import { useScrollHook } from "./useScrollHook";

let isHeaderFooterShown = true;

function HeaderFooterProvider({ children }: PropsWithChildren) {
  const [showHeaderFooter, setShowHeaderFooter] = useState(true);
  isHeaderFooterShown = showHeaderFooter;
  return (
    <BottomTabBarShowHideContext value={{ showHeaderFooter, setShowHeaderFooter }}>
      {children}
    </BottomTabBarShowHideContext>
  );
}

const windowHeight = Dimensions.get("window").height;
const getIncreasingOffsets = (count: number, start = windowHeight) =>
  Array.from({ length: count }, (_, step) => start + step);

/**
 * Calls `onScroll` for each offset. With `hasVisibilityArgument`, also passes it whether the header and footer are
 * visible now.
 */
function scrollThrough(offsets: readonly number[], hasVisibilityArgument: boolean) {
  const hook = renderHook(() => useScrollHook(), { wrapper: HeaderFooterProvider });
  for (const y of offsets)
    act(() =>
      hook.result.current.onScroll(
        { nativeEvent: { contentOffset: { x: 0, y } } },
        hasVisibilityArgument ? isHeaderFooterShown : undefined,
      ),
    );
  return hook;
}

test.each([
  ["four scrolls down a long page", getIncreasingOffsets(4), true, true],
  ["five scrolls down a long page", getIncreasingOffsets(5), true, false],
  ["five scrolls near the top", getIncreasingOffsets(5, 20), true, true],
  ["five scrolls down and one up", [...getIncreasingOffsets(5), windowHeight], true, false],
  ["five scrolls down and two up", [...getIncreasingOffsets(5), windowHeight + 2, windowHeight], true, true],
  ["a jump back to the top", [...getIncreasingOffsets(9), 0], true, true],
  ["three scrolls down, without passing the visibility", getIncreasingOffsets(3), false, true],
  ["four scrolls down, without passing the visibility", getIncreasingOffsets(4), false, false],
])("shows or hides the header and footer after %s", (_, offsets, hasVisibilityArgument, expectedVisibility) => {
  scrollThrough(offsets, hasVisibilityArgument);
  expect(isHeaderFooterShown).toBe(expectedVisibility);
});

test("shows the header and footer again when the screen closes", () => {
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
