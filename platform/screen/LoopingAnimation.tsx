import { useEffect, useState, type PropsWithChildren } from "react";
import { Animated, Easing, type StyleProp, type ViewStyle } from "react-native";

export interface LoopingAnimationProps extends PropsWithChildren {
  property: "opacity" | "rotate" | "scaleY" | "translateX" | "translateY";
  /**
   * Values that `property` reaches one after the other, at equal intervals. Their unit is degrees for `rotate`, and
   * points for `translateX` and `translateY`. The other properties have no unit.
   */
  values: readonly number[];
  /** Milliseconds from the first value to the last. */
  duration: number;
  /** True for a constant speed. By default, each cycle starts and ends slowly. */
  isLinear?: boolean;
  /** Stops the animation and shows its first value. */
  isStopped?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Repeats an animation of its children. Uses the native driver, so that the animation stays smooth while JavaScript is
 * busy.
 */
export function LoopingAnimation({
  property,
  values,
  duration,
  isLinear = false,
  isStopped = false,
  style,
  children,
}: LoopingAnimationProps) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (isStopped) return;
    const easing = isLinear ? Easing.linear : Easing.inOut(Easing.ease);
    const loop = Animated.loop(Animated.timing(progress, { toValue: 1, duration, easing, useNativeDriver: true }));
    loop.start();
    return () => {
      loop.stop();
      progress.setValue(0);
    };
  }, [progress, duration, isLinear, isStopped]);

  const inputRange = values.map((_, index) => index / (values.length - 1));
  const outputRange = property === "rotate" ? values.map((degrees) => `${degrees}deg`) : [...values];
  const animatedValue = progress.interpolate({ inputRange, outputRange } as Animated.InterpolationConfigType);
  return (
    <Animated.View
      style={[
        style,
        property === "opacity" ? { opacity: animatedValue } : { transform: [{ [property]: animatedValue }] as never },
      ]}
    >
      {children}
    </Animated.View>
  );
}
