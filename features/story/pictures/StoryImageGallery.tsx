import { useState } from "react";
import { View } from "react-native";

import type { CmsStoryElement } from "../../../data/records/story";
import { useSpacing } from "../../../theme/useSpacing";
import { GalleryImageCard } from "./GalleryImageCard";
import { ImageViewer } from "./ImageViewer";

const ASPECT_RATIO = 2.2;

/** Shows images in a column, cropped to the same height. Each has a button that opens it in the image viewer. */
export function StoryImageGallery({ element }: { element: CmsStoryElement }) {
  const { space } = useSpacing();
  const [selectedImage, setSelectedImage] = useState<CmsStoryElement>();
  return (
    <View style={{ gap: space.lg }}>
      {element["story-elements"]?.map((image) => (
        <GalleryImageCard
          key={image.id}
          element={image}
          aspectRatio={ASPECT_RATIO}
          showCaption
          setExpand={() => setSelectedImage(image)}
        />
      ))}
      <ImageViewer image={selectedImage} onClose={() => setSelectedImage(undefined)} />
    </View>
  );
}
