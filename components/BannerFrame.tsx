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

/**
 * Timers that close the visible banners, one for each kind. When a second banner of the same kind opens, the first
 * banner loses its timer and stays until the user taps it.
 */
const hideTimers: { [Kind in "toast" | "message"]?: ReturnType<typeof setTimeout> } = {};

/**
 * The `entranceKey` of each visible banner. When a dialog opens or closes, a banner remounts in another layer. If the
 * key is still the same, the banner doesn't slide in again, and screen readers don't announce it again.
 */
const visibleBannerKeys: { [Kind in keyof typeof hideTimers]: string } = {};

interface BannerFrameProps {
  kind: keyof typeof hideTimers;
  /** Milliseconds before the banner closes automatically. */
  durationMs: number;
  /** Text that screen readers announce when the banner appears. */
  announcement: string;
  /** When this changes, the banner slides in again. Defaults to `announcement`. */
  entranceKey?: string;
  /** Must unmount the banner. Called after the banner has slid out, or after `onPress`. */
  onClosed?: () => void;
  /** Called on a tap, right before `onClosed`. If omitted, a tap slides the banner out. */
  onPress?: () => void;
  label: string;
  hint: string;
  style?: ViewStyle;
  children: ReactNode;
}

/** Banner that slides in from the top and closes automatically. The whole banner is one button. */
export function BannerFrame({
  kind,
  durationMs,
  announcement,
  entranceKey = announcement,
  onClosed,
  onPress,
  label,
  hint,
  style,
  children,
}: BannerFrameProps) {
  const { wp, isLandscape } = useWindowSizes();
  const { space } = useSpacing();
  const isMotionOff = useMotionOff();
  const { top, left, right } = useSafeAreaInsets();
  const [previousKey] = useState(() => visibleBannerKeys[kind]);
  const wasVisibleBeforeRemount = previousKey === entranceKey;
  const [offset] = useState(() => new Animated.Value(wasVisibleBeforeRemount ? 0 : wp(-30)));
  const height = useRef(0);
  const hideTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useAnnounceAlert({ error: wasVisibleBeforeRemount ? null : announcement });

  const slideTo = (toValue: number, onEnd: () => void) =>
    Animated.timing(offset, {
      toValue,
      duration: isMotionOff ? 0 : SLIDE_DURATION_MS,
      useNativeDriver: canUseNativeDriver,
    }).start(({ finished }) => finished && onEnd());

  const slideOut = () => {
    clearTimeout(hideTimer.current);
    slideTo(-Math.max(wp(40), height.current), () => onClosed?.());
  };
  const onTimeout = useEffectEvent(slideOut);

  const slideIn = useEffectEvent(() => {
    clearTimeout(hideTimers[kind]);
    slideTo(0, () => (hideTimers[kind] = hideTimer.current = setTimeout(onTimeout, durationMs)));
  });

  useEffect(() => {
    slideIn();
    // If a dialog opens at the same time, the banner remounts once, above the dialog. The timer marks the banner as
    // visible only after that, so that it still slides in.
    const markVisibleTimer = setTimeout(() => (visibleBannerKeys[kind] = entranceKey));
    return () => {
      clearTimeout(markVisibleTimer);
      delete visibleBannerKeys[kind];
    };
  }, [kind, entranceKey]);
  useEffect(
    () => () => {
      offset.stopAnimation();
      clearTimeout(hideTimer.current);
    },
    [offset],
  );

  const handlePress = () => {
    if (!onPress) return slideOut();
    onPress();
    onClosed?.();
  };

  const minPaddingTop = wp(isLandscape ? 3 : platformName === "ios" ? 10 : 7);

  return (
    <Animated.View
      onLayout={({ nativeEvent }) => (height.current = nativeEvent.layout.height)}
      style={[styles.container, { transform: [{ translateY: offset }] }]}
    >
      <View
        style={[
          {
            paddingTop: Math.max(minPaddingTop, top + space.sm),
            paddingBottom: space.md,
            paddingLeft: left + space.lg,
            paddingRight: right + space.lg,
          },
          style,
        ]}
      >
        <View
          accessible
          role={wasVisibleBeforeRemount ? "group" : "alert"}
          accessibilityLiveRegion={wasVisibleBeforeRemount ? "none" : "assertive"}
          accessibilityLabel={announcement}
        >
          {children}
        </View>
      </View>
      {/* The button covers the message and doesn't contain it, because screen readers would read a nested message as
          part of the button's label. */}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityHint={hint}
        onPress={handlePress}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 10, elevation: 10 },
});
