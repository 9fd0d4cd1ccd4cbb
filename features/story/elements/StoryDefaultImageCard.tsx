import { useState } from "react";

import { Press } from "../../../components/Press";
import { getImageUrl } from "../../../data/utilities/images";
import { GalleryImageCard } from "../pictures/GalleryImageCard";
import { PictureViewer } from "../pictures/PictureViewer";
import type { ElementProps } from "./ElementProps";

/** A picture between the paragraphs. A press shows it by itself. */
export function StoryDefaultImageCard({ element }: ElementProps) {
  const [isOpen, setIsOpen] = useState(false);
  const label = element["alt-text"] || undefined;
  // Screen readers take the label in place of the caption, so it says both.
  const spoken = label && [label, element.title, element["image-attribution"]].filter(Boolean).join(", ");
  return (
    <>
      <Press accessibilityLabel={spoken} onPress={() => setIsOpen(true)}>
        <GalleryImageCard element={element} showCaption />
      </Press>
      <PictureViewer visible={isOpen} uri={getImageUrl({ story: element, s3Key: "image-s3-key" })} label={label} onClose={() => setIsOpen(false)} />
    </>
  );
}
