import { StyleSheet, View } from "react-native";

import { Sheet } from "../../../components/overlay/Sheet";
import { Slider } from "../../../components/Slider";
import { Text } from "../../../components/text/Text";
import { FASTEST_RATE } from "../../../platform/sound/fastestRate";
import { useRhythm } from "../../../theme/useRhythm";
import { player } from "../player";
import { useMainPlayerHook } from "../useMainPlayerHook";
import { CloseRow } from "./CloseRow";
import { Presets } from "./Presets";

const SLOWEST = 0.2;
const presets = [0.5, 0.75, 1, 1.25, 1.5, 1.75, 2, 2.5, 3].filter((preset) => preset <= FASTEST_RATE);

/** 1.25, but 1.3 and 1: never more than two places. */
export const speedText = (speed: number) => String(Number(speed.toFixed(2)));

/** How fast the episodes of this reader play. Its words are English in both editions. */
export function PlaybackSpeed({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { playBackSpeed: speed, onChangePlayBackSpeed } = useMainPlayerHook();
  const { space } = useRhythm();
  return (
    <Sheet visible={visible} title="Playback Speed" ground="#000" hasOwnScroll onClose={onClose}>
      <View style={{ gap: space.edge, paddingBottom: space.apart }}>
        <Text set="semiBold.h3" style={styles.value}>
          {`${speedText(speed)}X`}
        </Text>
        <View style={{ paddingHorizontal: space.edge }}>
          <Slider
            label="Podcast Speed control"
            hint="Swipe up or down to change podcast speed"
            text={`${speedText(speed)}X`}
            value={speed}
            min={SLOWEST}
            max={FASTEST_RATE}
            step={0.1}
            colour="#fff"
            onSlide={player.setRate}
            onChange={onChangePlayBackSpeed}
          />
        </View>
        <Presets
          values={presets}
          value={speed}
          labelOf={(preset) => `${preset} playback speed`}
          hint="Changes the playback speed of the podcast player"
          onChange={onChangePlayBackSpeed}
        />
        <CloseRow label="Close" hint="Closes the playback speed tray" onPress={onClose} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ value: { color: "#fff", textAlign: "center" } });
