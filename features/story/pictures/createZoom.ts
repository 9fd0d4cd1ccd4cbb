import { Animated, PanResponder, type GestureResponderEvent, type NativeTouchEvent } from "react-native";

import { canUseNativeDriver } from "../../../platform/screen/canUseNativeDriver";

const DOUBLE_TAP_SCALE = 2.5;
const MAX_SCALE = 5;
const DOUBLE_TAP_MS = 300;
/** Vertical drag distance that closes an image at normal size, in points. */
const DISMISS_DISTANCE = 110;

const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

/** Returns the centre of the first two touches and the distance between them. */
function measureTouches(touches: readonly NativeTouchEvent[]) {
  const [one, two = one] = touches;
  if (!one || !two) return undefined;
  return {
    count: Math.min(2, touches.length),
    x: (one.pageX + two.pageX) / 2,
    y: (one.pageY + two.pageY) / 2,
    spread: Math.hypot(one.pageX - two.pageX, one.pageY - two.pageY),
  };
}

/**
 * Handles the gestures of the image viewer: pinch or double-tap to zoom, drag to move a zoomed image or to close it.
 */
export function createZoom({ onDismiss, isMotionOff }: { onDismiss: () => void; isMotionOff: boolean }) {
  const values = { scale: new Animated.Value(1), x: new Animated.Value(0), y: new Animated.Value(0) };
  const frame = { width: 0, height: 0 };
  let transform = { scale: 1, x: 0, y: 0 };
  let touches: ReturnType<typeof measureTouches>;
  let lastTap = 0;

  /** Limits the zoom, and keeps a zoomed image's edges from moving into the frame. */
  function move(next: typeof transform, isLoose = false) {
    const scale = clamp(next.scale, 1, MAX_SCALE);
    const free = { x: (frame.width * (scale - 1)) / 2, y: (frame.height * (scale - 1)) / 2 };
    transform = { scale, x: clamp(next.x, -free.x, free.x), y: isLoose ? next.y : clamp(next.y, -free.y, free.y) };
  }
  const show = () => (["scale", "x", "y"] as const).forEach((name) => values[name].setValue(transform[name]));
  const glide = () =>
    Animated.parallel(
      (["scale", "x", "y"] as const).map((name) =>
        Animated.spring(values[name], { toValue: transform[name], bounciness: 0, useNativeDriver: canUseNativeDriver }),
      ),
    ).start();
  const settle = isMotionOff ? show : glide;

  function follow({ nativeEvent }: GestureResponderEvent) {
    const now = measureTouches(nativeEvent.touches);
    // Start again when a finger is added or lifted, or the image would jump.
    if (now && touches?.count === now.count) {
      const scale = transform.scale * (touches.spread && now.spread ? now.spread / touches.spread : 1);
      move(
        { scale, x: transform.x + now.x - touches.x, y: transform.y + now.y - touches.y },
        scale <= 1 && now.count === 1,
      );
      show();
    }
    touches = now;
  }

  function release(isTap: boolean) {
    touches = undefined;
    if (transform.scale <= 1 && Math.abs(transform.y) > DISMISS_DISTANCE) return onDismiss();
    const isSecond = isTap && performance.now() - lastTap < DOUBLE_TAP_MS;
    lastTap = isTap && !isSecond ? performance.now() : 0;
    move(isSecond ? { scale: transform.scale > 1 ? 1 : DOUBLE_TAP_SCALE, x: 0, y: 0 } : transform);
    settle();
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderGrant: ({ nativeEvent }) => void (touches = measureTouches(nativeEvent.touches)),
    onPanResponderMove: follow,
    onPanResponderRelease: (_, { dx, dy }) => release(Math.hypot(dx, dy) < 6),
    onPanResponderTerminate: () => release(false),
  });

  return {
    panHandlers,
    transform: [{ translateX: values.x }, { translateY: values.y }, { scale: values.scale }],
    setFrame: (width: number, height: number) => void Object.assign(frame, { width, height }),
  };
}
