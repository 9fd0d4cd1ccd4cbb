import { Image } from "expo-image";
import { useEffect, useState } from "react";
import { Animated, Easing, StyleSheet, View } from "react-native";

import { LOGO_RATIO, logos } from "../../components/header/logos";
import { nativeAnimations } from "../../platform/screen/nativeAnimations";
import { useMotionOff } from "../../theme/useMotionOff";
import { useWindowSizes } from "../../theme/useWindowSizes";

const FRAMES = 99;
const FRAME = 1000 / 25;
/** The part of the word mark that is the sign, with half of the gap behind it. */
const SIGN = 0.194;

const Mark = ({ width }: { width: number }) => (
  <Image
    source={logos.dark_english_transparent_logo}
    contentFit="contain"
    style={{ width, height: width / LOGO_RATIO }}
  />
);

/** The name comes up, parts, and lets the sign through; should the start take longer, the name is back. */
export function SplashLogo() {
  const { wp } = useWindowSizes();
  const isMotionOff = useMotionOff();
  const [frame] = useState(() => new Animated.Value(0));
  const width = wp(56);
  const height = width / LOGO_RATIO;

  useEffect(() => {
    if (isMotionOff) return;
    const film = Animated.timing(frame, {
      toValue: FRAMES,
      duration: FRAMES * FRAME,
      easing: Easing.linear,
      useNativeDriver: nativeAnimations,
    });
    film.start();
    return () => film.reset();
  }, [frame, isMotionOff]);

  const at = (frames: number[], values: number[]) =>
    frame.interpolate({ inputRange: frames, outputRange: values, extrapolate: "clamp" });

  if (isMotionOff)
    return (
      <View accessible role="img" aria-label="Kestoria">
        <Mark width={wp(70)} />
      </View>
    );
  return (
    <View accessible role="img" aria-label="Kestoria" style={{ width, height }}>
      <Animated.View style={[styles.layer, { opacity: at([0, 12, 42, 43, 87, 99], [0, 1, 1, 0, 0, 1]) }]}>
        <Mark width={width} />
      </Animated.View>
      <Animated.View
        style={[
          styles.layer,
          { width: width * SIGN, height, opacity: at([42, 43, 46, 47], [0, 1, 1, 0]) },
          { transform: [{ translateX: at([43, 62], [0, -width / 2]) }] },
        ]}
      >
        <Mark width={width} />
      </Animated.View>
      <Animated.View
        style={[
          styles.layer,
          { left: width * SIGN, width: width * (1 - SIGN), height, opacity: at([42, 43, 49, 59], [0, 1, 1, 0]) },
          { transform: [{ translateX: at([43, 62], [0, width / 2]) }] },
        ]}
      >
        <View style={{ marginLeft: -width * SIGN }}>
          <Mark width={width} />
        </View>
      </Animated.View>
      <Animated.View
        style={[
          styles.layer,
          { left: (width * (1 - SIGN)) / 2, width: width * SIGN, height, opacity: at([61, 62, 65, 87], [0, 1, 1, 0]) },
          { transform: [{ scale: at([63, 70, 86], [0.6, 1.2, 6]) }] },
        ]}
      >
        <Mark width={width} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ layer: { position: "absolute", overflow: "hidden" } });
