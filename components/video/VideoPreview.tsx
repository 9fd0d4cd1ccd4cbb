import { StyleSheet, View } from "react-native";

import { VIDEO_PICTURES_BASE_URL } from "../../data/config/settings";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { GetIcon } from "../icons/GetIcon";
import { Picture } from "../Picture";
import { Press } from "../Press";

/** A video before it plays: its first picture costs a phone far less than its player. */
export function VideoPreview({ videoId, onPress }: { videoId: string; onPress: () => void }) {
  const { t } = useTranslation();
  const { touch, corner } = useRhythm();
  return (
    <Press accessibilityLabel={t("embeds:playVideo")} onPress={onPress} style={styles.frame}>
      <Picture source={`${VIDEO_PICTURES_BASE_URL}/vi/${videoId}/hqdefault.jpg`} style={StyleSheet.absoluteFill} />
      <View style={[styles.sign, { width: touch * 1.5, height: touch, borderRadius: corner.sheet }]}>
        {GetIcon("play-arrow|MaterialIcons", "#fff", 30)}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: "100%",
    aspectRatio: 16 / 9,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#000",
  },
  sign: { alignItems: "center", justifyContent: "center", backgroundColor: "#d8232a" },
});
