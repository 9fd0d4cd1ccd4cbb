import { useEffect, useState, type PropsWithChildren } from "react";
import { Animated, Easing, type StyleProp, type ViewStyle } from "react-native";

export interface LoopProps extends PropsWithChildren {
  move: "opacity" | "rotate" | "scaleY" | "translateX" | "translateY";
  /** The values in equal steps: degrees, points or parts of one. */
  through: readonly number[];
  /** Milliseconds from the first value to the last. */
  duration: number;
  isEven?: boolean;
  /** Stands at the first value. */
  isStill?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Moves without end, and without the app's own thread: it runs on while a screen is being drawn. */
export function Loop({ move, through, duration, isEven = false, isStill = false, style, children }: LoopProps) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (isStill) return;
    const easing = isEven ? Easing.linear : Easing.inOut(Easing.ease);
    const loop = Animated.loop(Animated.timing(progress, { toValue: 1, duration, easing, useNativeDriver: true }));
    loop.start();
    return () => {
      loop.stop();
      progress.setValue(0);
    };
  }, [progress, duration, isEven, isStill]);

  const inputRange = through.map((_, index) => index / (through.length - 1));
  const outputRange = move === "rotate" ? through.map((degrees) => `${degrees}deg`) : [...through];
  const value = progress.interpolate({ inputRange, outputRange } as Animated.InterpolationConfigType);
  return (
    <Animated.View
      style={[style, move === "opacity" ? { opacity: value } : { transform: [{ [move]: value }] as never }]}
    >
      {children}
    </Animated.View>
  );
}
