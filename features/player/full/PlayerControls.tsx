import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { ActivityIndicator } from "../../../components/ActivityIndicator";
import { GetIcon } from "../../../components/icons/GetIcon";
import { Press } from "../../../components/Press";
import { Text } from "../../../components/text/Text";
import { currentTrack } from "../../../data/state/shared";
import { useEpisodePlayback } from "../../../data/state/useEpisodePlayback";
import { DASHBOARD_REDUCER, useQuery } from "../../../data/store";
import { TRACK_PLAYER_CONTROLS_OPTS } from "../../../platform/sound/controls";
import { useRhythm } from "../../../theme/useRhythm";
import { speedOf } from "../speed";
import { useControllerHook } from "../useControllerHook";
import { speedText } from "./PlaybackSpeed";

const { forwardJumpInterval, backwardJumpInterval } = TRACK_PLAYER_CONTROLS_OPTS;
const BIG = 72;

/** Speed, back, play, on, and what else there is. */
export function PlayerControls({ onSpeed, onOptions }: { onSpeed: () => void; onOptions: () => void }) {
  const { touch } = useRhythm();
  const { axProfile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile"] });
  const { seekTo, onPlayPause } = useControllerHook();
  const playback = useEpisodePlayback(currentTrack.useValue().id);

  const control = (label: string, hint: string, onPress: () => void, sign: ReactNode, isRinged = false) => (
    <Press
      accessibilityLabel={label}
      accessibilityHint={hint}
      onPress={onPress}
      style={[styles.control, { width: touch, height: touch }, isRinged && styles.ring]}
    >
      {sign}
    </Press>
  );
  return (
    <View style={styles.row}>
      {control(
        "Playback Speed",
        "Opens up a tray for different types of podcast playback speed",
        onSpeed,
        <Text set="medium.h9" style={styles.white}>
          {`${speedText(speedOf(axProfile))}x`}
        </Text>,
        true,
      )}
      {control(
        "Rewinds 15 seconds",
        "Rewinds back the player progress by 15 seconds",
        () => void seekTo({ isIncrease: false, time: backwardJumpInterval }),
        GetIcon("rewind-15|MaterialCommunityIcons", "#fff", 34),
      )}
      <Press
        accessibilityLabel="Play or Pause"
        accessibilityHint="Plays or Pauses the podcast player"
        aria-busy={playback === "loading"}
        onPress={onPlayPause}
        style={[styles.control, styles.play]}
      >
        {playback === "loading" ? (
          <ActivityIndicator color="#000" size={30} />
        ) : (
          GetIcon(playback === "playing" ? "pause|MaterialIcons" : "play-arrow|MaterialIcons", "#000", 44)
        )}
      </Press>
      {control(
        "Forwards 30 seconds",
        "Forwards back the player progress by 30 seconds",
        () => void seekTo({ time: forwardJumpInterval }),
        GetIcon("fast-forward-30|MaterialCommunityIcons", "#fff", 34),
      )}
      {control(
        "Podcast Options",
        "Opens up a tray with different options for podcast player",
        onOptions,
        GetIcon("more-horizontal|Feather", "#fff", 22),
        true,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  control: { alignItems: "center", justifyContent: "center" },
  ring: { borderWidth: 1, borderColor: "#ffffff80", borderRadius: 22 },
  play: { width: BIG, height: BIG, borderRadius: BIG, backgroundColor: "#fff" },
  white: { color: "#fff" },
});
