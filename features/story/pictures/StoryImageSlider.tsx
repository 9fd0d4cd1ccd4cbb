import { useState } from "react";

import { Swiper } from "../../../components/swiper/Swiper";
import type { CmsStoryElement } from "../../../data/records/story";
import { GalleryImageCard } from "./GalleryImageCard";
import { StoryImageSliderModal } from "./StoryImageSliderModal";

export function StoryImageSlider({ element }: { element: CmsStoryElement }) {
  const [isOpen, setIsOpen] = useState(false);
  const slides = element["story-elements"] ?? [];
  if (!slides.length) return null;

  // All slides get the first image's aspect ratio, because a single tall slide would leave gaps below the others.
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
