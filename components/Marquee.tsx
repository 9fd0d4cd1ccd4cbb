import { useState } from "react";
import { ScrollView, type TextStyle } from "react-native";

import { LoopingAnimation } from "../platform/screen/LoopingAnimation";
import { useMotionOff } from "../theme/useMotionOff";
import { Text } from "./text/Text";

/** Time to scroll from one end of the text to the other. */
const SCROLL_DURATION_MS = 10_000;

/**
 * Single line that scrolls back and forth if the text doesn't fit. If the user has turned off motion, the text wraps to
 * a second line instead.
 */
export function Marquee({ children, style }: { children: string; style?: TextStyle }) {
  const isMotionOff = useMotionOff();
  const [containerWidth, setContainerWidth] = useState(0);
  const [textWidth, setTextWidth] = useState(0);
  const hiddenWidth = Math.max(0, Math.ceil(textWidth - containerWidth));
  const isMoving = hiddenWidth > 0 && !isMotionOff;
  const text = (
    <Text numberOfLines={isMotionOff ? 2 : 1} style={style}>
      {children}
    </Text>
  );
  if (isMotionOff) return text;
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      scrollEnabled={false}
      pointerEvents="none"
      focusable={false}
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setContainerWidth(nativeEvent.layout.width)}
      onContentSizeChange={setTextWidth}
      style={{ flexGrow: 0 }}
    >
      <LoopingAnimation
        key={hiddenWidth}
        property="translateX"
        values={[0, 0, -hiddenWidth, -hiddenWidth, 0]}
        duration={2 * SCROLL_DURATION_MS}
        isStopped={!isMoving}
      >
        {text}
      </LoopingAnimation>
    </ScrollView>
  );
}
