import { useContext, useEffect, useEffectEvent, useState } from "react";
import { Animated, Easing } from "react-native";

import { canUseNativeDriver } from "../../platform/screen/canUseNativeDriver";
import { useMotionOff } from "../../theme/useMotionOff";
import { LayerContext } from "./LayerContext";

/** Runs to 1 as the layer comes, and back to 0 as it goes. */
export function useLayerAnimation() {
  const { isOpen, onExited } = useContext(LayerContext);
  const isMotionOff = useMotionOff();
  const [progress] = useState(() => new Animated.Value(isMotionOff ? 1 : 0));
  const gone = useEffectEvent(onExited);

  useEffect(() => {
    const arrived = () => {
      if (!isOpen) gone();
    };
    if (isMotionOff) {
      progress.setValue(isOpen ? 1 : 0);
      return arrived();
    }
    const easing = isOpen ? Easing.out(Easing.cubic) : Easing.in(Easing.quad);
    const duration = isOpen ? 300 : 200;
    const move = Animated.timing(progress, {
      toValue: isOpen ? 1 : 0,
      duration,
      easing,
      useNativeDriver: canUseNativeDriver,
    });
    move.start(({ finished }) => finished && arrived());
    return () => move.stop();
  }, [progress, isOpen, isMotionOff]);

  return { progress, isOpen };
}
