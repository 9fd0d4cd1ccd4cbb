import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

import { useTheme } from "../../theme/useTheme";

interface ProgressRingProps extends PropsWithChildren {
  size: number;
  /** From 0 to 1, clockwise from the top. */
  progress: number;
  strokeWidth?: number;
  color?: string;
  /** Colour of the remaining part. */
  trackColor?: string;
}

/** Progress ring around an icon. */
export function ProgressRing({ size, progress, strokeWidth = 1.5, color, trackColor, children }: ProgressRingProps) {
  const { colors } = useTheme();
  const ringStyle = { width: size, height: size, borderRadius: size, borderWidth: strokeWidth };
  const angle = 360 * Math.min(1, Math.max(0, progress));
  /** Renders the progress on one side of the ring, up to `endAngle` in degrees. */
  const renderHalf = (side: "left" | "right", endAngle: number) => (
    <View style={[styles.side, { [side]: 0, width: size / 2 }]}>
      <View
        style={[
          ringStyle,
          styles.half,
          {
            [side]: 0,
            borderTopColor: color ?? colors.ACCENT.accent11,
            borderRightColor: color ?? colors.ACCENT.accent11,
          },
          { transform: [{ rotate: `${endAngle - 135}deg` }] },
        ]}
      />
    </View>
  );
  return (
    <View style={[styles.centred, { width: size, height: size }]}>
      <View style={[StyleSheet.absoluteFill, ringStyle, { borderColor: trackColor ?? colors.NEUTRAL.neutral7 }]} />
      {angle > 0 ? renderHalf("right", Math.min(angle, 180)) : null}
      {angle > 180 ? renderHalf("left", angle) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: "center", justifyContent: "center" },
  side: { position: "absolute", top: 0, bottom: 0, overflow: "hidden" },
  half: { position: "absolute", top: 0, borderColor: "transparent" },
});
