import { useState } from "react";

import { seekIfPlayable } from "./useControllerHook";
import { useProgress } from "./useProgress";

/** For a slider that shows where the episode is, and leads to anywhere else in it. */
export function useProgessHook() {
  const position = useProgress((progress) => progress.position);
  const duration = useProgress((progress) => progress.duration);
  /** Where the finger is, until it lets go. */
  const [seek, onValueChange] = useState<number>();
  return {
    duration,
    position: Math.min(seek ?? position, duration),
    onValueChange,
    onChangeSlider(seconds: number) {
      onValueChange(undefined);
      void seekIfPlayable(seconds);
    },
  };
}
