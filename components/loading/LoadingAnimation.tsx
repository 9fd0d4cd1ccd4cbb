import { StyleSheet, View } from "react-native";

import { LoopingAnimation } from "../../platform/screen/LoopingAnimation";
import { useMotionOff } from "../../theme/useMotionOff";

/** The colours of the outlet's pictures. */
const dots = [
  { colour: "#df4a2a", path: [0, 0.7, 0, -0.7, 0] },
  { colour: "#f3a72f", path: [0, -0.7, 0, 0.7, 0] },
  { colour: "#1c7375", path: [0.35, 0, -0.35, 0, 0.35] },
];

/** The app's loading animation: three inks pass over each other, as on a press. */
export function LoadingAnimation({ size }: { size: number }) {
  const isMotionOff = useMotionOff();
  const dot = size * 0.36;
  return (
    <View style={[styles.press, { width: size, height: size }]}>
      {dots.map(({ colour, path }, index) => (
        <LoopingAnimation
          key={colour}
          property="translateY"
          values={path.map((part) => part * dot)}
          duration={1800}
          isPaused={isMotionOff}
          style={[styles.ink, { marginLeft: index ? -dot * 0.14 : 0 }]}
        >
          <View style={{ width: dot, height: dot, borderRadius: dot, backgroundColor: colour }} />
        </LoopingAnimation>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  press: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  ink: { opacity: 0.92 },
});
