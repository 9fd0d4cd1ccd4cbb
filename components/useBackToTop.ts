import { useScrollToTop } from "@react-navigation/native";
import { useImperativeHandle, useRef } from "react";

import { useMotionOff } from "../theme/useMotionOff";

/** A press on the tab that is open leads back to the top of its page. */
export function useBackToTop(scrollToTop: (animated: boolean) => void) {
  const isMotionOff = useMotionOff();
  const page = useRef<{ scrollToTop(): void }>(null);
  useImperativeHandle(page, () => ({ scrollToTop: () => scrollToTop(!isMotionOff) }));
  useScrollToTop(page);
}
