import { useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";

import { nativeAnimations } from "../../platform/screen/nativeAnimations";
import { useMotionOff } from "../../theme/useMotionOff";
import { useRhythm } from "../../theme/useRhythm";
import { useTextLevels } from "../../theme/useTextLevels";
import { useTheme } from "../../theme/useTheme";
import { Press } from "../Press";
import { Text } from "../text/Text";

const track = { width: 50, height: 30, inset: 3 };
const thumb = track.height - 2 * track.inset;

export interface OnOffProps {
  label: string;
  /** What the screen reader calls it, when the label alone doesn't say it. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  isOn: boolean;
  disabled?: boolean;
  onToggle: () => void;
}

/** Turns something on or off at once. It moves when `isOn` does, so that a question may come before. */
export function Switch({ label, accessibilityLabel = label, isOn, onToggle, ...control }: OnOffProps) {
  const { colors } = useTheme();
  const { space, touch } = useRhythm();
  const { text } = useTextLevels();
  const isMotionOff = useMotionOff();

  const [moved] = useState(() => new Animated.Value(isOn ? 1 : 0));
  useEffect(() => {
    const move = Animated.timing(moved, {
      toValue: isOn ? 1 : 0,
      duration: isMotionOff ? 0 : 140,
      useNativeDriver: nativeAnimations,
    });
    move.start();
    return () => move.stop();
  }, [moved, isOn, isMotionOff]);
  const translateX = moved.interpolate({
    inputRange: [0, 1],
    outputRange: [0, track.width - thumb - 2 * track.inset],
  });

  return (
    <Press
      {...control}
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isOn}
      onPress={onToggle}
      style={[styles.row, { minHeight: touch, gap: space.apart }, control.disabled && styles.disabled]}
    >
      <Text set={`regular.${text}`} style={styles.label}>
        {label}
      </Text>
      <View style={[styles.track, { backgroundColor: isOn ? colors.ACCENT.accent11 : colors.NEUTRAL.neutral9 }]}>
        <Animated.View style={[styles.thumb, { backgroundColor: colors.white, transform: [{ translateX }] }]} />
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  disabled: { opacity: 0.5 },
  label: { flex: 1 },
  track: { width: track.width, height: track.height, borderRadius: track.height / 2, padding: track.inset },
  thumb: { width: thumb, height: thumb, borderRadius: thumb / 2 },
});
