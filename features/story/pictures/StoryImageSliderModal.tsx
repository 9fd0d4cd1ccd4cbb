import { useState } from "react";
import { Animated, ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { Portal } from "../../../components/overlay/Portal";
import { useLayerAnimation } from "../../../components/overlay/useLayerAnimation";
import { Swiper } from "../../../components/swiper/Swiper";
import type { CmsStoryElement } from "../../../data/records/story";
import { useFocused } from "../../../data/store/useFocused";
import { useSpacing } from "../../../theme/useSpacing";
import { GalleryImageCard } from "./GalleryImageCard";
import { ImageViewer } from "./ImageViewer";

interface SlidesProps {
  slides: readonly CmsStoryElement[];
  onClose: () => void;
}

function Slides({ slides, onClose }: SlidesProps) {
  const { space } = useSpacing();
  const { top, bottom, left, right } = useSafeAreaInsets();
  const { progress } = useLayerAnimation();
  const [selectedImage, setSelectedImage] = useState<CmsStoryElement>();
  return (
    <Animated.View style={[styles.background, { opacity: progress }]}>
      <ScrollView
        contentContainerStyle={[
          styles.page,
          { paddingTop: top, paddingBottom: bottom + space.lg, paddingLeft: left, paddingRight: right },
        ]}
      >
        <Swiper isFullWidth indicator="swipe" tone="signal">
          {slides.map((slide) => (
            <View key={slide.id} style={[styles.slide, { paddingHorizontal: space.lg }]}>
              <GalleryImageCard
                element={slide}
                showCaption
                expand
                setExpand={onClose}
                onPress={() => setSelectedImage(slide)}
              />
            </View>
          ))}
        </Swiper>
      </ScrollView>
      <ImageViewer image={selectedImage} onClose={() => setSelectedImage(undefined)} />
    </Animated.View>
  );
}

/**
 * Shows the slides full screen until the user presses the collapse button on an image. Hides them while another screen
 * is open.
 */
export function StoryImageSliderModal({ isVisible, ...slidesProps }: SlidesProps & { isVisible: boolean }) {
  const isFocused = useFocused();
  return (
    <Portal visible={isVisible && isFocused} label="Image Slider Modal">
      <Slides {...slidesProps} />
    </Portal>
  );
}

const styles = StyleSheet.create({
  background: { flex: 1, backgroundColor: "#000" },
  slide: { flex: 1, justifyContent: "center" },
  page: { flexGrow: 1, justifyContent: "center" },
});
