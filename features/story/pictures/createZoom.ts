import { Animated, PanResponder, type GestureResponderEvent, type NativeTouchEvent } from "react-native";

import { nativeAnimations } from "../../../platform/screen/nativeAnimations";

const CLOSER = 2.5;
const CLOSEST = 5;
const DOUBLE_TAP = 300;
/** How far a picture of normal size is pulled to let go of it. */
const AWAY = 110;

const between = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

/** Where the fingers are, and how far apart the first two. */
function fingers(touches: readonly NativeTouchEvent[]) {
  const [one, two = one] = touches;
  if (!one || !two) return undefined;
  return {
    count: Math.min(2, touches.length),
    x: (one.pageX + two.pageX) / 2,
    y: (one.pageY + two.pageY) / 2,
    spread: Math.hypot(one.pageX - two.pageX, one.pageY - two.pageY),
  };
}

/** Two fingers bring a picture closer, one moves it, two taps switch, and a pull at a whole picture closes it. */
export function createZoom({ onAway, isMotionOff }: { onAway: () => void; isMotionOff: boolean }) {
  const values = { scale: new Animated.Value(1), x: new Animated.Value(0), y: new Animated.Value(0) };
  const frame = { width: 0, height: 0 };
  let place = { scale: 1, x: 0, y: 0 };
  let held: ReturnType<typeof fingers>;
  let lastTap = 0;

  /** A picture that is larger than its frame always fills it. */
  function move(next: typeof place, isLoose = false) {
    const scale = between(next.scale, 1, CLOSEST);
    const free = { x: (frame.width * (scale - 1)) / 2, y: (frame.height * (scale - 1)) / 2 };
    place = { scale, x: between(next.x, -free.x, free.x), y: isLoose ? next.y : between(next.y, -free.y, free.y) };
  }
  const show = () => (["scale", "x", "y"] as const).forEach((name) => values[name].setValue(place[name]));
  const glide = () =>
    Animated.parallel(
      (["scale", "x", "y"] as const).map((name) =>
        Animated.spring(values[name], { toValue: place[name], bounciness: 0, useNativeDriver: nativeAnimations }),
      ),
    ).start();
  const settle = isMotionOff ? show : glide;

  function follow({ nativeEvent }: GestureResponderEvent) {
    const now = fingers(nativeEvent.touches);
    // A finger that comes or goes starts the movement anew.
    if (now && held?.count === now.count) {
      const scale = place.scale * (held.spread && now.spread ? now.spread / held.spread : 1);
      move({ scale, x: place.x + now.x - held.x, y: place.y + now.y - held.y }, scale <= 1 && now.count === 1);
      show();
    }
    held = now;
  }

  function release(isTap: boolean) {
    held = undefined;
    if (place.scale <= 1 && Math.abs(place.y) > AWAY) return onAway();
    const isSecond = isTap && performance.now() - lastTap < DOUBLE_TAP;
    lastTap = isTap && !isSecond ? performance.now() : 0;
    move(isSecond ? { scale: place.scale > 1 ? 1 : CLOSER, x: 0, y: 0 } : place);
    settle();
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderGrant: ({ nativeEvent }) => void (held = fingers(nativeEvent.touches)),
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
