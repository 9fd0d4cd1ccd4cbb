import { useState } from "react";

import { goTo } from "./useControllerHook";
import { useProgress } from "./useProgress";

/** For a slider that shows where the episode is, and leads to anywhere else in it. */
export function useProgessHook() {
  const { position, duration } = useProgress();
  /** Where the finger is, until it lets go. */
  const [seek, onValueChange] = useState<number>();
  return {
    duration,
    position: Math.min(seek ?? position, duration),
    isSeeking: seek !== undefined,
    onValueChange,
    onChangeSlider(seconds: number) {
      onValueChange(undefined);
      void goTo(seconds);
    },
  };
}
