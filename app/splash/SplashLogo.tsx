import { Image } from "expo-image";
import { useEffect, useState } from "react";
import { Animated, Easing, StyleSheet, View } from "react-native";

import { LOGO_ASPECT_RATIO, logos } from "../../components/header/logos";
import { canUseNativeDriver } from "../../platform/screen/canUseNativeDriver";
import { useMotionOff } from "../../theme/useMotionOff";
import { useWindowSizes } from "../../theme/useWindowSizes";

const FRAME_COUNT = 99;
const FRAME_DURATION_MS = 1000 / 25;
/** Width of the icon divided by the width of the whole logo. Includes half of the gap next to the icon. */
const ICON_WIDTH_RATIO = 0.194;

const LogoImage = ({ width }: { width: number }) => (
  <Image
    source={logos.dark_english_transparent_logo}
    contentFit="contain"
    style={{ width, height: width / LOGO_ASPECT_RATIO }}
  />
);

/** Animates the logo: its icon and name move apart, the icon grows and fades out, then the whole logo reappears. */
export function SplashLogo() {
  const { wp } = useWindowSizes();
  const isMotionOff = useMotionOff();
  const [frame] = useState(() => new Animated.Value(0));
  const width = wp(56);
  const height = width / LOGO_ASPECT_RATIO;

  useEffect(() => {
    if (isMotionOff) return;
    const animation = Animated.timing(frame, {
      toValue: FRAME_COUNT,
      duration: FRAME_COUNT * FRAME_DURATION_MS,
      easing: Easing.linear,
      useNativeDriver: canUseNativeDriver,
    });
    animation.start();
    return () => animation.reset();
  }, [frame, isMotionOff]);

  const interpolate = (frames: number[], values: number[]) =>
    frame.interpolate({ inputRange: frames, outputRange: values, extrapolate: "clamp" });

  if (isMotionOff)
    return (
      <View accessible role="img" aria-label="Kestoria">
        <LogoImage width={wp(70)} />
      </View>
    );
  return (
    <View accessible role="img" aria-label="Kestoria" style={{ width, height }}>
      <Animated.View style={[styles.layer, { opacity: interpolate([0, 12, 42, 43, 87, 99], [0, 1, 1, 0, 0, 1]) }]}>
        <LogoImage width={width} />
      </Animated.View>
      <Animated.View
        style={[
          styles.layer,
          { width: width * ICON_WIDTH_RATIO, height, opacity: interpolate([42, 43, 46, 47], [0, 1, 1, 0]) },
          { transform: [{ translateX: interpolate([43, 62], [0, -width / 2]) }] },
        ]}
      >
        <LogoImage width={width} />
      </Animated.View>
      <Animated.View
        style={[
          styles.layer,
          {
            left: width * ICON_WIDTH_RATIO,
            width: width * (1 - ICON_WIDTH_RATIO),
            height,
            opacity: interpolate([42, 43, 49, 59], [0, 1, 1, 0]),
          },
          { transform: [{ translateX: interpolate([43, 62], [0, width / 2]) }] },
        ]}
      >
        <View style={{ marginLeft: -width * ICON_WIDTH_RATIO }}>
          <LogoImage width={width} />
        </View>
      </Animated.View>
      <Animated.View
        style={[
          styles.layer,
          {
            left: (width * (1 - ICON_WIDTH_RATIO)) / 2,
            width: width * ICON_WIDTH_RATIO,
            height,
            opacity: interpolate([61, 62, 65, 87], [0, 1, 1, 0]),
          },
          { transform: [{ scale: interpolate([63, 70, 86], [0.6, 1.2, 6]) }] },
        ]}
      >
        <LogoImage width={width} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ layer: { position: "absolute", overflow: "hidden" } });
