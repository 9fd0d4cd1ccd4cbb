import { StoryImageGallery } from "../pictures/StoryImageGallery";
import { StoryImageSlider } from "../pictures/StoryImageSlider";
import type { ElementProps } from "./ElementProps";

/** Several pictures: one under another, or to swipe through, as comics always are. */
export function StoryImages({ element, story }: ElementProps) {
  const isGallery = element.metadata?.type === "gallery" && story["story-template"] !== "paywall-comics";
  return isGallery ? <StoryImageGallery element={element} /> : <StoryImageSlider element={element} />;
}
