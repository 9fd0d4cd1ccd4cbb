import { useEffect, useRef, useState } from "react";
import { Animated } from "react-native";

import { canUseNativeDriver } from "../../platform/screen/canUseNativeDriver";
import { useMotionOff } from "../../theme/useMotionOff";

/** Returns a value that animates between 0 (off) and 1 (on). */
export function useToggleAnimation(isOn: boolean) {
  const isMotionOff = useMotionOff();
  const toValue = isOn ? 1 : 0;
  const [progress] = useState(() => new Animated.Value(toValue));
  /** Value of `progress` while no animation runs, otherwise null. */
  const settledValue = useRef<number | null>(toValue);
  useEffect(() => {
    if (settledValue.current === toValue) return; // avoids unnecessary animations when a long list of toggles mounts
    settledValue.current = null;
    const animation = Animated.timing(progress, {
      toValue,
      duration: isMotionOff ? 0 : 140,
      useNativeDriver: canUseNativeDriver,
    });
    animation.start(({ finished }) => {
      if (finished) settledValue.current = toValue;
    });
    return () => animation.stop();
  }, [progress, toValue, isMotionOff]);
  return progress;
}
