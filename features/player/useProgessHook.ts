import { useState } from "react";

import { seekIfPlayable } from "./useControllerHook";
import { useProgress } from "./useProgress";

/** Returns position, duration and handlers for a progress slider. */
export function useProgessHook() {
  const position = useProgress((progress) => progress.position);
  const duration = useProgress((progress) => progress.duration);
  /** Position under the user's finger while dragging. */
  const [draggedPosition, onValueChange] = useState<number>();
  return {
    duration,
    position: Math.min(draggedPosition ?? position, duration),
    onValueChange,
    onChangeSlider(seconds: number) {
      onValueChange(undefined);
      void seekIfPlayable(seconds);
    },
  };
}
