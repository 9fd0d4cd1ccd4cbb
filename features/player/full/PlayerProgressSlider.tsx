import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Slider } from "../../../components/Slider";
import { Text } from "../../../components/text/Text";
import { formatTime } from "../../../data/utilities/durations";
import { seekTo } from "../transport";
import { useProgress } from "../useProgress";

const clock = (seconds: number) => formatTime(seconds * 1000) ?? "00:00";

/** Where the episode is, and the way to anywhere else in it. */
export function PlayerProgressSlider() {
  const { position, duration } = useProgress();
  /** Under the finger, until it lets go. */
  const [held, setHeld] = useState<number>();
  const shown = held ?? position;
  return (
    <View>
      <Slider
        label="Podcast Player Progress bar"
        hint="Swipe up or down to change podcast duration"
        text={`${clock(shown)} / ${clock(duration)}`}
        value={Math.min(position, duration)}
        max={duration}
        colour="#fff"
        onSlide={setHeld}
        onChange={(seconds) => {
          setHeld(undefined);
          void seekTo(seconds);
        }}
      />
      <View style={styles.times}>
        {[shown, duration].map((seconds, index) => (
          <Text key={index} set="regular.h9" style={styles.time}>
            {clock(seconds)}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  times: { flexDirection: "row", justifyContent: "space-between" },
  time: { color: "#fff", fontVariant: ["tabular-nums"] },
});
