import { useEffect, useEffectEvent, useRef, useState, type PropsWithChildren } from "react";
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import type { PullToRefreshProps } from "./PullToRefresh";

const PULL_DISTANCE_PX = 70;
/** Time until the refresh button disappears. It appears when the mouse wheel scrolls past the top. */
const REFRESH_BUTTON_VISIBLE_MS = 2500;

/**
 * React Native for Web renders a list inside this component. So the props include `children`, which is the list, and
 * the `style` of the list.
 */
type WebProps = PropsWithChildren<PullToRefreshProps & { style?: StyleProp<ViewStyle> }>;

/**
 * Refreshes when the user pulls the list down. For keyboards and mice, there is also a refresh button, which appears
 * when it gets the focus or when the mouse wheel scrolls past the top.
 */
export function PullToRefresh({ refreshing, onRefresh, label, progressBackgroundColor, style, children }: WebProps) {
  const containerRef = useRef<View>(null);
  const [isButtonVisible, setIsButtonVisible] = useState(false);
  const refresh = useEffectEvent(() => {
    if (!refreshing) onRefresh?.();
  });

  useEffect(() => {
    const element = containerRef.current as unknown as HTMLElement;
    const isAtTop = () => (element.firstElementChild?.scrollTop ?? 0) <= 0;
    let startY: number | undefined;
    let hideButtonTimeout: ReturnType<typeof setTimeout>;

    const handlers = {
      touchstart: ({ touches }: TouchEvent) => (startY = isAtTop() ? touches[0]?.clientY : undefined),
      touchend({ changedTouches }: TouchEvent) {
        const endY = changedTouches[0]?.clientY ?? 0;
        if (startY !== undefined && endY - startY > PULL_DISTANCE_PX && isAtTop()) refresh();
      },
      wheel({ deltaY }: WheelEvent) {
        if (deltaY >= 0 || !isAtTop()) return;
        setIsButtonVisible(true);
        clearTimeout(hideButtonTimeout);
        hideButtonTimeout = setTimeout(() => setIsButtonVisible(false), REFRESH_BUTTON_VISIBLE_MS);
      },
    };
    const entries = Object.entries(handlers) as [string, EventListener][];
    for (const [name, handler] of entries) element.addEventListener(name, handler, { passive: true });
    return () => {
      clearTimeout(hideButtonTimeout);
      for (const [name, handler] of entries) element.removeEventListener(name, handler);
    };
  }, []);

  return (
    <View ref={containerRef} style={style}>
      {children}
      <Pressable
        accessibilityRole="button"
        onPress={() => {
          setIsButtonVisible(false);
          onRefresh?.();
        }}
        onFocus={() => setIsButtonVisible(true)}
        onBlur={() => setIsButtonVisible(false)}
        style={[styles.button, { backgroundColor: progressBackgroundColor }, !isButtonVisible && styles.hidden]}
      >
        {label}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    top: 12,
    alignSelf: "center",
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 22,
    boxShadow: "0 2px 10px #0003",
  },
  hidden: { opacity: 0, pointerEvents: "none" },
});
