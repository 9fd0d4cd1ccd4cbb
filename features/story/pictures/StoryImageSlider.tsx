import { useState } from "react";

import { Swiper } from "../../../components/swiper/Swiper";
import type { CmsStoryElement } from "../../../data/records/story";
import { GalleryImageCard } from "./GalleryImageCard";
import { StoryImageSliderModal } from "./StoryImageSliderModal";

/** Pictures side by side, one swipe apart. */
export function StoryImageSlider({ element }: { element: CmsStoryElement }) {
  const [isOpen, setIsOpen] = useState(false);
  const slides = element["story-elements"] ?? [];
  if (!slides.length) return null;

  // One tall picture would leave a gap under all others.
  const { width = 3, height = 2 } = slides[0]?.["image-metadata"] ?? {};
  return (
    <>
      <Swiper>
        {slides.map((slide) => (
          <GalleryImageCard
            key={slide.id}
            element={slide}
            aspectRatio={Math.min(2, Math.max(0.8, width / height))}
            isUncropped
            showCaption
            setExpand={() => setIsOpen(true)}
          />
        ))}
      </Swiper>
      <StoryImageSliderModal isVisible={isOpen} slides={slides} onClose={() => setIsOpen(false)} />
    </>
  );
}
