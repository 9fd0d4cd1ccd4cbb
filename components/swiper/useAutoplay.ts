import { useEffect, useEffectEvent, useState } from "react";

import { screenReader } from "../../platform/accessibility/screenReader";
import { useMotionOff } from "../../theme/useMotionOff";

/** Before the first page begins its time. */
const START_DELAY_MS = 2000;

/** Turns pages every so many milliseconds, until the reader takes over. Returns how to tell that. */
export function useAutoplay(intervalMs: number | undefined, turn: () => void) {
  const isMotionOff = useMotionOff();
  const isScreenReaderOn = screenReader.useIsOn();
  const [isTakenOver, setIsTakenOver] = useState(false);
  const next = useEffectEvent(turn);
  const wait = isMotionOff || isScreenReaderOn || isTakenOver ? undefined : intervalMs;

  useEffect(() => {
    if (!wait) return;
    let timer = setTimeout(function go() {
      next();
      timer = setTimeout(go, wait);
    }, START_DELAY_MS + wait);
    return () => clearTimeout(timer);
  }, [wait]);

  return () => setIsTakenOver(true);
}
