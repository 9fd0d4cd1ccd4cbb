import { useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { GetIcon } from "../../../components/icons/GetIcon";
import { Portal } from "../../../components/overlay/Portal";
import { useLayerMotion } from "../../../components/overlay/useLayerMotion";
import { Picture } from "../../../components/Picture";
import { Press } from "../../../components/Press";
import type { CmsStoryElement } from "../../../data/records/story";
import { getImageUrl } from "../../../data/utilities/images";
import { useTranslation } from "../../../i18n/useTranslation";
import { useMotionOff } from "../../../theme/useMotionOff";
import { useRhythm } from "../../../theme/useRhythm";
import { createZoom } from "./createZoom";

interface ShownPicture {
  uri: string;
  label: string;
  onClose: () => void;
}

function Closeup({ uri, label, onClose }: ShownPicture) {
  const { t } = useTranslation();
  const { space, touch } = useRhythm();
  const { top } = useSafeAreaInsets();
  const { progress } = useLayerMotion();
  const isMotionOff = useMotionOff();
  const [zoom] = useState(() => createZoom({ onAway: onClose, isMotionOff }));

  return (
    <Animated.View style={[styles.ground, { opacity: progress }]}>
      <Animated.View
        {...zoom.panHandlers}
        onLayout={({ nativeEvent: { layout } }) => zoom.setFrame(layout.width, layout.height)}
        style={[styles.fill, { transform: zoom.transform }]}
      >
        <Picture source={uri} contentFit="contain" label={label} style={styles.fill} />
      </Animated.View>
      <View style={[styles.corner, { top: top + space.near, right: space.near }]}>
        <Press
          accessibilityLabel={t("app:close")}
          onPress={onClose}
          style={[styles.close, { width: touch, height: touch }]}
        >
          {GetIcon("x|Feather", "#fff", 24)}
        </Press>
      </View>
    </Animated.View>
  );
}

interface PictureViewerProps {
  /** The element that holds the picture; none while the viewer is closed. */
  picture?: CmsStoryElement;
  onClose: () => void;
}

/** A picture by itself, on black, as large as the screen allows and closer. */
export function PictureViewer({ picture, onClose }: PictureViewerProps) {
  const { t } = useTranslation();
  const label = picture?.["alt-text"] || picture?.title || t("story:picture");
  const uri = getImageUrl({ story: picture, s3Key: "image-s3-key" });
  return (
    <Portal visible={Boolean(picture)} label={label} onBack={onClose}>
      <Closeup uri={uri} label={label} onClose={onClose} />
    </Portal>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: "#000", overflow: "hidden" },
  fill: { flex: 1 },
  corner: { position: "absolute" },
  close: { alignItems: "center", justifyContent: "center", borderRadius: 22, backgroundColor: "#0009" },
});
