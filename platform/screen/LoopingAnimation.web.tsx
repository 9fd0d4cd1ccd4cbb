import { useLayoutEffect, useRef } from "react";
import { View } from "react-native";

import type { LoopingAnimationProps } from "./LoopingAnimation";

const keyframeCreators: Readonly<Record<LoopingAnimationProps["property"], (value: number) => Keyframe>> = {
  opacity: (value) => ({ opacity: value }),
  rotate: (degrees) => ({ transform: `rotate(${degrees}deg)` }),
  scaleY: (factor) => ({ transform: `scaleY(${factor})` }),
  translateX: (distance) => ({ transform: `translateX(${distance}px)` }),
  translateY: (distance) => ({ transform: `translateY(${distance}px)` }),
};

export function LoopingAnimation({
  property,
  values,
  duration,
  isLinear = false,
  isStopped = false,
  style,
  children,
}: LoopingAnimationProps) {
  const viewRef = useRef<View>(null);
  /** A string, so that a new array with equal values doesn't restart the animation. */
  const joinedValues = values.join(" ");

  useLayoutEffect(() => {
    const element = viewRef.current as unknown as HTMLElement;
    const keyframes = joinedValues.split(" ").map((value) => keyframeCreators[property](Number(value)));
    const animation = element.animate(keyframes, {
      duration,
      easing: isLinear ? "linear" : "ease-in-out",
      iterations: Infinity,
    });
    if (isStopped) animation.pause();
    return () => animation.cancel();
  }, [property, joinedValues, duration, isLinear, isStopped]);

  return (
    <View ref={viewRef} style={style}>
      {children}
    </View>
  );
}
