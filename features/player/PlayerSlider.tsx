import { useState } from "react";
import { StyleSheet, View, type GestureResponderEvent } from "react-native";

import { seekTo } from "./transport";
import { useProgress } from "./useProgress";

/** The line under the bar. A finger takes the episode elsewhere; the full player has the slider for everybody else. */
export function PlayerSlider() {
  const { position, duration } = useProgress();
  const [width, setWidth] = useState(0);
  /** Where the finger is, until it lets go. */
  const [held, setHeld] = useState<number>();
  const share = held ?? (duration ? Math.min(1, position / duration) : 0);
  const shareAt = ({ nativeEvent }: GestureResponderEvent) =>
    Math.min(1, Math.max(0, nativeEvent.locationX / (width || 1)));

  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => duration > 0}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => setHeld(shareAt(event))}
      onResponderMove={(event) => setHeld(shareAt(event))}
      onResponderTerminate={() => setHeld(undefined)}
      onResponderRelease={(event) => {
        void seekTo(shareAt(event) * duration);
        setHeld(undefined);
      }}
      style={styles.area}
    >
      <View pointerEvents="none" style={styles.track}>
        <View style={[styles.played, { width: `${100 * share}%` }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { height: 14, justifyContent: "flex-end" },
  track: { height: 3, backgroundColor: "#8a8a8a" },
  played: { height: 3, backgroundColor: "#ed1b23" },
});
