import { useEffect, useEffectEvent, useState } from "react";

import { screenReader } from "../../platform/accessibility/screenReader";
import { useMotionOff } from "../../theme/useMotionOff";

/** Additional delay before the first page change. */
const START_DELAY_MS = 2000;

/**
 * Goes to the next page at an interval, unless motion is off or a screen reader is on. Returns a function that stops
 * the autoplay.
 */
export function useAutoplay(intervalMs: number | undefined, goToNextPage: () => void) {
  const isMotionOff = useMotionOff();
  const isScreenReaderOn = screenReader.useIsOn();
  const [isStopped, setIsStopped] = useState(false);
  const handleTimeout = useEffectEvent(goToNextPage);
  const activeIntervalMs = isMotionOff || isScreenReaderOn || isStopped ? undefined : intervalMs;

  useEffect(() => {
    if (!activeIntervalMs) return;
    let timer = setTimeout(function tick() {
      handleTimeout();
      timer = setTimeout(tick, activeIntervalMs);
    }, START_DELAY_MS + activeIntervalMs);
    return () => clearTimeout(timer);
  }, [activeIntervalMs]);

  return () => setIsStopped(true);
}
