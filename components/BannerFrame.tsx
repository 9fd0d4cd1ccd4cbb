import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from "react";
import { Animated, Pressable, StyleSheet, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { platformName } from "../platform/device/platformName";
import { canUseNativeDriver } from "../platform/screen/canUseNativeDriver";
import { useMotionOff } from "../theme/useMotionOff";
import { useSpacing } from "../theme/useSpacing";
import { useWindowSizes } from "../theme/useWindowSizes";
import { useAnnounceAlert } from "./useAnnounceAlert";

const SLIDE_DURATION_MS = 300;

/** One for all banners of a kind: the newest takes the wait of those before it, which then stay until they are tapped. */
const hideTimers: { [Kind in "toast" | "message"]?: ReturnType<typeof setTimeout> } = {};

/** What is on the screen. A dialog that opens or closes draws a banner anew in another layer, where it goes on. */
const visibleKeys: { [Kind in keyof typeof hideTimers]: string } = {};

interface BannerFrameProps {
  kind: keyof typeof hideTimers;
  /** Milliseconds that it stays. */
  durationMs: number;
  /** What is read out as it comes. */
  announcement: string;
  /** Another one brings it in anew: other words, unless more than these count. */
  entranceKey?: string;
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
  durationMs,
  announcement,
  entranceKey = announcement,
  closeAction,
  onPress,
  label,
  hint,
  style,
  children,
}: BannerFrameProps) {
  const { wp, isLandscape } = useWindowSizes();
  const { space } = useSpacing();
  const isMotionOff = useMotionOff();
  const { top } = useSafeAreaInsets();
  const [before] = useState(() => visibleKeys[kind]);
  const wasVisible = before === entranceKey;
  const [offset] = useState(() => new Animated.Value(wasVisible ? 0 : wp(-30)));
  const height = useRef(0);
  const hideTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useAnnounceAlert({ error: wasVisible ? null : announcement });

  const slideTo = (toValue: number, then: () => void) =>
    Animated.timing(offset, {
      toValue,
      duration: isMotionOff ? 0 : SLIDE_DURATION_MS,
      useNativeDriver: canUseNativeDriver,
    }).start(({ finished }) => finished && then());

  const leave = () => {
    clearTimeout(hideTimer.current);
    slideTo(-Math.max(wp(40), height.current), () => closeAction?.());
  };
  const leaveByItself = useEffectEvent(leave);

  const enter = useEffectEvent(() => {
    clearTimeout(hideTimers[kind]);
    slideTo(0, () => (hideTimers[kind] = hideTimer.current = setTimeout(leaveByItself, durationMs)));
  });

  useEffect(() => {
    enter();
    const seen = setTimeout(() => (visibleKeys[kind] = entranceKey)); // not before: a dialog may open together with it
    return () => {
      clearTimeout(seen);
      delete visibleKeys[kind];
    };
  }, [kind, entranceKey]);
  useEffect(
    () => () => {
      offset.stopAnimation();
      clearTimeout(hideTimer.current);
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
            paddingTop: Math.max(inset, top + space.sm),
            paddingBottom: space.md,
            paddingHorizontal: space.lg,
          },
          style,
        ]}
      >
        <View
          accessible
          role={wasVisible ? "group" : "alert"}
          accessibilityLiveRegion={wasVisible ? "none" : "assertive"}
          accessibilityLabel={announcement}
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
