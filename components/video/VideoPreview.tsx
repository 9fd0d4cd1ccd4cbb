import { StyleSheet, View } from "react-native";

import { VIDEO_PICTURES_BASE_URL } from "../../data/config/settings";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { AppImage } from "../AppImage";
import { PressableOpacity } from "../PressableOpacity";
import { GetIcon } from "../icons/GetIcon";

/** A video before it plays: its first picture costs a phone far less than its player. */
export function VideoPreview({ videoId, onPress }: { videoId: string; onPress: () => void }) {
  const { t } = useTranslation();
  const { minTouchSize, corner } = useSpacing();
  return (
    <PressableOpacity accessibilityLabel={t("embeds:playVideo")} onPress={onPress} style={styles.frame}>
      <AppImage source={`${VIDEO_PICTURES_BASE_URL}/vi/${videoId}/hqdefault.jpg`} style={StyleSheet.absoluteFill} />
      <View style={[styles.sign, { width: minTouchSize * 1.5, height: minTouchSize, borderRadius: corner.sheet }]}>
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
  sign: { alignItems: "center", justifyContent: "center", backgroundColor: "#d8232a" },
});
