import { useContext, useEffect, useEffectEvent, useState } from "react";
import { Animated, Easing } from "react-native";

import { canUseNativeDriver } from "../../platform/screen/canUseNativeDriver";
import { useMotionOff } from "../../theme/useMotionOff";
import { LayerContext } from "./LayerContext";

/** Returns `progress`, which animates to 1 when the dialog, sheet or menu opens, and back to 0 when it closes. */
export function useLayerAnimation() {
  const { isOpen, onExited } = useContext(LayerContext);
  const isMotionOff = useMotionOff();
  const [progress] = useState(() => new Animated.Value(isMotionOff ? 1 : 0));
  const handleExited = useEffectEvent(onExited);

  useEffect(() => {
    const handleAnimationEnd = () => {
      if (!isOpen) handleExited();
    };
    if (isMotionOff) {
      progress.setValue(isOpen ? 1 : 0);
      return handleAnimationEnd();
    }
    const easing = isOpen ? Easing.out(Easing.cubic) : Easing.in(Easing.quad);
    const duration = isOpen ? 300 : 200;
    const animation = Animated.timing(progress, {
      toValue: isOpen ? 1 : 0,
      duration,
      easing,
      useNativeDriver: canUseNativeDriver,
    });
    animation.start(({ finished }) => finished && handleAnimationEnd());
    return () => animation.stop();
  }, [progress, isOpen, isMotionOff]);

  return { progress, isOpen };
}
