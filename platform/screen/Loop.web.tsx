import { useLayoutEffect, useRef } from "react";
import { View } from "react-native";

import type { LoopProps } from "./Loop";

const inPage: Readonly<Record<LoopProps["move"], (value: number) => Keyframe>> = {
  opacity: (value) => ({ opacity: value }),
  rotate: (degrees) => ({ transform: `rotate(${degrees}deg)` }),
  scaleY: (part) => ({ transform: `scaleY(${part})` }),
  translateX: (points) => ({ transform: `translateX(${points}px)` }),
  translateY: (points) => ({ transform: `translateY(${points}px)` }),
};

export function Loop({ move, through, duration, isEven = false, isStill = false, style, children }: LoopProps) {
  const place = useRef<View>(null);
  const values = through.join(" ");

  useLayoutEffect(() => {
    const element = place.current as unknown as HTMLElement;
    const keyframes = values.split(" ").map((value) => inPage[move](Number(value)));
    const animation = element.animate(keyframes, {
      duration,
      easing: isEven ? "linear" : "ease-in-out",
      iterations: Infinity,
    });
    if (isStill) animation.pause();
    return () => animation.cancel();
  }, [move, values, duration, isEven, isStill]);

  return (
    <View ref={place} style={style}>
      {children}
    </View>
  );
}
