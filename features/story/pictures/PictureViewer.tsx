import { useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { GetIcon } from "../../../components/icons/GetIcon";
import { Portal } from "../../../components/overlay/Portal";
import { useLayerMotion } from "../../../components/overlay/useLayerMotion";
import { Picture } from "../../../components/Picture";
import { Press } from "../../../components/Press";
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

/** A picture by itself, on black, as large as the screen allows and closer. */
export function PictureViewer({ visible, ...picture }: ShownPicture & { visible: boolean }) {
  return (
    <Portal visible={visible} label={picture.label} onBack={picture.onClose}>
      <Closeup {...picture} />
    </Portal>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: "#000", overflow: "hidden" },
  fill: { flex: 1 },
  corner: { position: "absolute" },
  close: { alignItems: "center", justifyContent: "center", borderRadius: 22, backgroundColor: "#0009" },
});
