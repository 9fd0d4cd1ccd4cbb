import { useEffect, useRef, useState } from "react";
import { Animated } from "react-native";

import { canUseNativeDriver } from "../../platform/screen/canUseNativeDriver";
import { useMotionOff } from "../../theme/useMotionOff";

/** Goes from 0 to 1 when something comes on, and back; at once for readers without motion. */
export function useToggleAnimation(isOn: boolean) {
  const isMotionOff = useMotionOff();
  const toValue = isOn ? 1 : 0;
  const [movement] = useState(() => new Animated.Value(toValue));
  /** Where it stands still; nowhere while it is on its way. */
  const settledValue = useRef<number | null>(toValue);
  useEffect(() => {
    if (settledValue.current === toValue) return; // long lists bring many that don't move
    settledValue.current = null;
    const move = Animated.timing(movement, {
      toValue,
      duration: isMotionOff ? 0 : 140,
      useNativeDriver: canUseNativeDriver,
    });
    move.start(({ finished }) => {
      if (finished) settledValue.current = toValue;
    });
    return () => move.stop();
  }, [movement, toValue, isMotionOff]);
  return movement;
}
