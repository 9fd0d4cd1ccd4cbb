import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

import { useTheme } from "../../theme/useTheme";

interface ProgressRingProps extends PropsWithChildren {
  size: number;
  /** From 0 to 1, beginning at the top. */
  progress: number;
  width?: number;
  color?: string;
  /** Of the part that is still to come. */
  trackColor?: string;
}

/** A ring that fills, around a small sign. */
export function ProgressRing({ size, progress, width = 1.5, color, trackColor, children }: ProgressRingProps) {
  const { colors } = useTheme();
  const ring = { width: size, height: size, borderRadius: size, borderWidth: width };
  const angle = 360 * Math.min(1, Math.max(0, progress));
  /** Half a circle that ends at an angle, seen through a window of one side. */
  const half = (side: "left" | "right", end: number) => (
    <View style={[styles.side, { [side]: 0, width: size / 2 }]}>
      <View
        style={[
          ring,
          styles.half,
          {
            [side]: 0,
            borderTopColor: color ?? colors.ACCENT.accent11,
            borderRightColor: color ?? colors.ACCENT.accent11,
          },
          { transform: [{ rotate: `${end - 135}deg` }] },
        ]}
      />
    </View>
  );
  return (
    <View style={[styles.centred, { width: size, height: size }]}>
      <View style={[StyleSheet.absoluteFill, ring, { borderColor: trackColor ?? colors.NEUTRAL.neutral7 }]} />
      {angle > 0 ? half("right", Math.min(angle, 180)) : null}
      {angle > 180 ? half("left", angle) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: "center", justifyContent: "center" },
  side: { position: "absolute", top: 0, bottom: 0, overflow: "hidden" },
  half: { position: "absolute", top: 0, borderColor: "transparent" },
});
