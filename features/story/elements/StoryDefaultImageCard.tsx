import { useState } from "react";

import { PressableOpacity } from "../../../components/PressableOpacity";
import { useTranslation } from "../../../i18n/useTranslation";
import { GalleryImageCard } from "../pictures/GalleryImageCard";
import { ImageViewer } from "../pictures/ImageViewer";
import type { ElementProps } from "./ElementProps";

/** Shows an ordinary image in a story's text. Pressing the image opens it full screen. */
export function StoryDefaultImageCard({ element }: ElementProps) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const { "alt-text": description, title, "image-attribution": credit } = element;
  const label = description || title || t("story:picture");
  // Screen readers read the label instead of the caption, so include the caption's text.
  const spokenLabel = [label, title !== label && title, credit].filter(Boolean).join(", ");
  return (
    <>
      <PressableOpacity
        accessibilityLabel={spokenLabel}
        accessibilityHint={t("story:pictureHint")}
        onPress={() => setIsOpen(true)}
      >
        <GalleryImageCard element={element} showCaption />
      </PressableOpacity>
      <ImageViewer image={isOpen ? element : undefined} onClose={() => setIsOpen(false)} />
    </>
  );
}
