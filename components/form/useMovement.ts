import { useEffect, useRef, useState } from "react";
import { Animated } from "react-native";

import { nativeAnimations } from "../../platform/screen/nativeAnimations";
import { useMotionOff } from "../../theme/useMotionOff";

/** Goes from 0 to 1 when something comes on, and back; at once for readers without motion. */
export function useMovement(isOn: boolean) {
  const isMotionOff = useMotionOff();
  const toValue = isOn ? 1 : 0;
  const [movement] = useState(() => new Animated.Value(toValue));
  /** Where it stands still; nowhere while it is on its way. */
  const stands = useRef<number | null>(toValue);
  useEffect(() => {
    if (stands.current === toValue) return; // long lists bring many that don't move
    stands.current = null;
    const move = Animated.timing(movement, {
      toValue,
      duration: isMotionOff ? 0 : 140,
      useNativeDriver: nativeAnimations,
    });
    move.start(({ finished }) => {
      if (finished) stands.current = toValue;
    });
    return () => move.stop();
  }, [movement, toValue, isMotionOff]);
  return movement;
}
