import { StyleSheet, View } from "react-native";

import { LoopingAnimation } from "../../platform/screen/LoopingAnimation";
import { useMotionOff } from "../../theme/useMotionOff";
import { useTheme } from "../../theme/useTheme";

/** Successive heights of each bar during the animation. 1 is the full height. */
const barHeights = [
  [0.35, 1, 0.5, 0.8, 0.35],
  [1, 0.4, 0.85, 0.3, 1],
  [0.6, 0.9, 0.3, 1, 0.6],
] as const;

/** Animated equalizer, shown while an episode plays. */
export function EqualizerBars({ size, color }: { size: number; color?: string }) {
  const { colors } = useTheme();
  const isMotionOff = useMotionOff();
  const barWidth = Math.max(2, size / 7);
  return (
    <View style={[styles.row, { width: size, height: size, gap: barWidth * 0.8 }]}>
      {barHeights.map((heightsOverTime, index) => (
        <LoopingAnimation
          key={index}
          property="scaleY"
          values={heightsOverTime}
          duration={1400 + 200 * index}
          isStopped={isMotionOff}
        >
          <View
            style={{
              width: barWidth,
              height: size * 0.7,
              borderRadius: 1,
              backgroundColor: color ?? colors.ACCENT.accent11,
            }}
          />
        </LoopingAnimation>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center", justifyContent: "center" } });
