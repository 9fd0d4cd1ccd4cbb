import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from "react";
import { Animated, Pressable, StyleSheet, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { platformName } from "../platform/device/platformName";
import { nativeAnimations } from "../platform/screen/nativeAnimations";
import { useMotionOff } from "../theme/useMotionOff";
import { useRhythm } from "../theme/useRhythm";
import { useWindowSizes } from "../theme/useWindowSizes";
import { useAnnounceAlert } from "./useAnnounceAlert";

const SLIDE = 300;

/** One for all banners of a kind: the newest takes the wait of those before it, which then stay until they are tapped. */
const waiting: { [Kind in "toast" | "message"]?: ReturnType<typeof setTimeout> } = {};

/** What is on the screen. A dialog that opens or closes draws a banner anew in another layer, where it goes on. */
const shown: { [Kind in keyof typeof waiting]: string } = {};

interface BannerFrameProps {
  kind: keyof typeof waiting;
  /** Milliseconds that it stays. */
  rest: number;
  /** What is read out as it comes. */
  words: string;
  /** Another one brings it in anew: other words, unless more than these count. */
  occasion?: string;
  /** Once it has left. */
  closeAction?: () => void;
  /** What a tap does before the banner is gone at once; without it a tap sends the banner away. */
  onPress?: () => void;
  label: string;
  hint: string;
  style?: ViewStyle;
  children: ReactNode;
}

/** Slides in from above, stays for a while and leaves by itself. All of it is one button. */
export function BannerFrame({
  kind,
  rest,
  words,
  occasion = words,
  closeAction,
  onPress,
  label,
  hint,
  style,
  children,
}: BannerFrameProps) {
  const { wp, isLandscape } = useWindowSizes();
  const { space } = useRhythm();
  const isMotionOff = useMotionOff();
  const { top } = useSafeAreaInsets();
  const [before] = useState(() => shown[kind]);
  const goesOn = before === occasion;
  const [offset] = useState(() => new Animated.Value(goesOn ? 0 : wp(-30)));
  const height = useRef(0);
  const own = useRef<ReturnType<typeof setTimeout>>(undefined);

  useAnnounceAlert({ error: goesOn ? null : words });

  const slideTo = (toValue: number, then: () => void) =>
    Animated.timing(offset, { toValue, duration: isMotionOff ? 0 : SLIDE, useNativeDriver: nativeAnimations }).start(
      ({ finished }) => finished && then(),
    );

  const leave = () => {
    clearTimeout(own.current);
    slideTo(-Math.max(wp(40), height.current), () => closeAction?.());
  };
  const leaveByItself = useEffectEvent(leave);

  const enter = useEffectEvent(() => {
    clearTimeout(waiting[kind]);
    slideTo(0, () => (waiting[kind] = own.current = setTimeout(leaveByItself, rest)));
  });

  useEffect(() => {
    enter();
    const seen = setTimeout(() => (shown[kind] = occasion)); // not before: a dialog may open together with it
    return () => {
      clearTimeout(seen);
      delete shown[kind];
    };
  }, [kind, occasion]);
  useEffect(
    () => () => {
      offset.stopAnimation();
      clearTimeout(own.current);
    },
    [offset],
  );

  const press = () => {
    if (!onPress) return leave();
    onPress();
    closeAction?.();
  };

  const inset = wp(isLandscape ? 3 : platformName === "ios" ? 10 : 7);

  return (
    <Animated.View
      onLayout={({ nativeEvent }) => (height.current = nativeEvent.layout.height)}
      style={[styles.place, { transform: [{ translateY: offset }] }]}
    >
      <View
        style={[
          {
            paddingTop: Math.max(inset, top + space.near),
            paddingBottom: space.apart,
            paddingHorizontal: space.edge,
          },
          style,
        ]}
      >
        <View
          accessible
          role={goesOn ? "group" : "alert"}
          accessibilityLiveRegion={goesOn ? "none" : "assertive"}
          accessibilityLabel={words}
        >
          {children}
        </View>
      </View>
      {/* Over the message, not around it: what lies in a button is read as part of its name. */}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityHint={hint}
        onPress={press}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 10, elevation: 10 },
});
