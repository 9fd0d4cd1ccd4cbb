import { StyleSheet, View } from "react-native";

import { VIDEO_PICTURES_BASE_URL } from "../../data/config/settings";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { AppImage } from "../AppImage";
import { PressableOpacity } from "../PressableOpacity";
import { GetIcon } from "../icons/GetIcon";

/** Preview image of a video. It loads much faster than the player, which can replace it after a press. */
export function VideoPreview({ videoId, onPress }: { videoId: string; onPress: () => void }) {
  const { t } = useTranslation();
  const { minTouchSize, corner } = useSpacing();
  return (
    <PressableOpacity accessibilityLabel={t("embeds:playVideo")} onPress={onPress} style={styles.frame}>
      <AppImage source={`${VIDEO_PICTURES_BASE_URL}/vi/${videoId}/hqdefault.jpg`} style={StyleSheet.absoluteFill} />
      <View style={[styles.playIcon, { width: minTouchSize * 1.5, height: minTouchSize, borderRadius: corner.sheet }]}>
        {GetIcon("play-arrow|MaterialIcons", "#fff", 30)}
      </View>
    </PressableOpacity>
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
  playIcon: { alignItems: "center", justifyContent: "center", backgroundColor: "#d8232a" },
});
