import { useState } from "react";
import { ScrollView, type TextStyle } from "react-native";

import { LoopingAnimation } from "../platform/screen/LoopingAnimation";
import { useMotionOff } from "../theme/useMotionOff";
import { Text } from "./text/Text";

/** Milliseconds for one way. */
const SCROLL_DURATION_MS = 10_000;

/** One line that goes back and forth when it is longer than its place. For who wants nothing to move there are two. */
export function Marquee({ children, style }: { children: string; style?: TextStyle }) {
  const isMotionOff = useMotionOff();
  const [containerWidth, setContainerWidth] = useState(0);
  const [textWidth, setTextWidth] = useState(0);
  const hidden = Math.max(0, Math.ceil(textWidth - containerWidth));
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
      onLayout={({ nativeEvent }) => setContainerWidth(nativeEvent.layout.width)}
      onContentSizeChange={setTextWidth}
      style={{ flexGrow: 0 }}
    >
      <LoopingAnimation
        key={hidden}
        property="translateX"
        values={[0, 0, -hidden, -hidden, 0]}
        duration={2 * SCROLL_DURATION_MS}
        isPaused={!isMoving}
      >
        {text}
      </LoopingAnimation>
    </ScrollView>
  );
}
