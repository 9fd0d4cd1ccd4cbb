import { useLayoutEffect, useRef } from "react";
import { View } from "react-native";

import type { LoopingAnimationProps } from "./LoopingAnimation";

const inPage: Readonly<Record<LoopingAnimationProps["property"], (value: number) => Keyframe>> = {
  opacity: (value) => ({ opacity: value }),
  rotate: (degrees) => ({ transform: `rotate(${degrees}deg)` }),
  scaleY: (part) => ({ transform: `scaleY(${part})` }),
  translateX: (points) => ({ transform: `translateX(${points}px)` }),
  translateY: (points) => ({ transform: `translateY(${points}px)` }),
};

export function LoopingAnimation({
  property,
  values: through,
  duration,
  isLinear = false,
  isPaused = false,
  style,
  children,
}: LoopingAnimationProps) {
  const viewRef = useRef<View>(null);
  const values = through.join(" ");

  useLayoutEffect(() => {
    const element = viewRef.current as unknown as HTMLElement;
    const keyframes = values.split(" ").map((value) => inPage[property](Number(value)));
    const animation = element.animate(keyframes, {
      duration,
      easing: isLinear ? "linear" : "ease-in-out",
      iterations: Infinity,
    });
    if (isPaused) animation.pause();
    return () => animation.cancel();
  }, [property, values, duration, isLinear, isPaused]);

  return (
    <View ref={viewRef} style={style}>
      {children}
    </View>
  );
}
