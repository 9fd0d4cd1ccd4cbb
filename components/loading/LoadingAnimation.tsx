import { StyleSheet, View } from "react-native";

import { LoopingAnimation } from "../../platform/screen/LoopingAnimation";
import { useMotionOff } from "../../theme/useMotionOff";

/** `path` contains the vertical positions that a dot moves through, as multiples of its size. */
const dots = [
  { color: "#df4a2a", path: [0, 0.7, 0, -0.7, 0] },
  { color: "#f3a72f", path: [0, -0.7, 0, 0.7, 0] },
  { color: "#1c7375", path: [0.35, 0, -0.35, 0, 0.35] },
];

/** Three coloured dots that move up and down past each other. */
export function LoadingAnimation({ size }: { size: number }) {
  const isMotionOff = useMotionOff();
  const dotSize = size * 0.36;
  return (
    <View style={[styles.container, { width: size, height: size }]}>
      {dots.map(({ color, path }, index) => (
        <LoopingAnimation
          key={color}
          property="translateY"
          values={path.map((offset) => offset * dotSize)}
          duration={1800}
          isStopped={isMotionOff}
          style={[styles.dot, { marginLeft: index ? -dotSize * 0.14 : 0 }]}
        >
          <View style={{ width: dotSize, height: dotSize, borderRadius: dotSize, backgroundColor: color }} />
        </LoopingAnimation>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  dot: { opacity: 0.92 },
});
