import { useScrollToTop } from "@react-navigation/native";
import { useImperativeHandle, useRef } from "react";

import { useMotionOff } from "../theme/useMotionOff";

/** Scrolls to the top when the user presses the active tab in the bottom navigation. */
export function useBackToTop(scrollToTop: (animated: boolean) => void) {
  const isMotionOff = useMotionOff();
  const scrollable = useRef<{ scrollToTop(): void }>(null);
  useImperativeHandle(scrollable, () => ({ scrollToTop: () => scrollToTop(!isMotionOff) }));
  useScrollToTop(scrollable);
}
