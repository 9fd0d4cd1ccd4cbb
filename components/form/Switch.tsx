import { Animated, StyleSheet, View } from "react-native";

import { useTheme } from "../../theme/useTheme";
import { ToggleRow, type ToggleRowProps } from "./ToggleRow";
import { useToggleAnimation } from "./useToggleAnimation";

const [trackWidth, trackHeight, trackPadding] = [50, 30, 3];
const thumbSize = trackHeight - 2 * trackPadding;

/** Switch for a setting. Moves when `isOn` changes, not when pressed, so that `onToggle` can ask for confirmation. */
export function Switch(props: ToggleRowProps) {
  const { colors } = useTheme();
  const { isOn } = props;
  const translateX = useToggleAnimation(isOn).interpolate({
    inputRange: [0, 1],
    outputRange: [0, trackWidth - thumbSize - 2 * trackPadding],
  });
  const control = (
    <View style={[styles.track, { backgroundColor: isOn ? colors.ACCENT.accent11 : colors.NEUTRAL.neutral9 }]}>
      <Animated.View style={[styles.thumb, { backgroundColor: colors.white, transform: [{ translateX }] }]} />
    </View>
  );
  return <ToggleRow {...props} role="switch" control={control} />;
}

const styles = StyleSheet.create({
  track: { width: trackWidth, height: trackHeight, borderRadius: trackHeight / 2, padding: trackPadding },
  thumb: { width: thumbSize, height: thumbSize, borderRadius: thumbSize / 2 },
});
