import { useState } from "react";
import { Animated, PanResponder, type PanResponderGestureState } from "react-native";

import { canUseNativeDriver } from "../../platform/screen/canUseNativeDriver";
import { useMotionOff } from "../../theme/useMotionOff";

interface SwipeToCloseOptions {
  /** What a swipe down does; without it nothing moves. */
  onClose?: () => void;
  /** Whether it goes before what scrolls inside. */
  capturesGesture?: boolean;
}

const isDownward = ({ dx, dy }: PanResponderGestureState) => dy > 8 && dy > Math.abs(dx);

/** Follows a finger that pulls down, and closes what it pulls, or lets go of it. */
export function useSwipeToClose({ onClose, capturesGesture = false }: SwipeToCloseOptions) {
  const [dragOffset] = useState(() => new Animated.Value(0));
  const isMotionOff = useMotionOff();
  const back = { toValue: 0, useNativeDriver: canUseNativeDriver };
  const letGo = () =>
    isMotionOff
      ? Animated.timing(dragOffset, { ...back, duration: 0 })
      : Animated.spring(dragOffset, { ...back, bounciness: 0 });
  const isPull = (gesture: PanResponderGestureState) => Boolean(onClose) && isDownward(gesture);

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, gesture) => isPull(gesture),
    onMoveShouldSetPanResponderCapture: (_, gesture) => capturesGesture && isPull(gesture),
    onPanResponderMove: (_, { dy }) => dragOffset.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_, { dy, vy }) => {
      const isAway = dy > 110 || (dy > 20 && vy > 0.5);
      if (isAway) onClose?.();
      // Whoever closes leaves from here; whoever stays comes back.
      Animated.sequence([Animated.delay(isAway ? 220 : 0), letGo()]).start();
    },
    onPanResponderTerminate: () => letGo().start(),
  });
  return { dragOffset, panHandlers };
}
