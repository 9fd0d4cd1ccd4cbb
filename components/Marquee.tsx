import { useState } from "react";
import { ScrollView, type TextStyle } from "react-native";

import { Loop } from "../platform/screen/Loop";
import { useMotionOff } from "../theme/useMotionOff";
import { Text } from "./text/Text";

/** Milliseconds for one way. */
const PASS = 10_000;

/** One line that goes back and forth when it is longer than its place. For who wants nothing to move there are two. */
export function Marquee({ children, style }: { children: string; style?: TextStyle }) {
  const isMotionOff = useMotionOff();
  const [place, setPlace] = useState(0);
  const [line, setLine] = useState(0);
  const hidden = Math.max(0, Math.ceil(line - place));
  const isMoving = hidden > 0 && !isMotionOff;
  const text = (
    <Text numberOfLines={isMotionOff ? 2 : 1} style={style}>
      {children}
    </Text>
  );
  if (isMotionOff) return text;
  return (
    <ScrollView
      horizontal
      scrollEnabled={false}
      pointerEvents="none"
      focusable={false}
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout.width)}
      onContentSizeChange={setLine}
      style={{ flexGrow: 0 }}
    >
      <Loop
        key={hidden}
        move="translateX"
        through={[0, 0, -hidden, -hidden, 0]}
        duration={2 * PASS}
        isStill={!isMoving}
      >
        {text}
      </Loop>
    </ScrollView>
  );
}
