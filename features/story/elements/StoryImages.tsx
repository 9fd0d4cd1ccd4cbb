import { StoryImageGallery } from "../pictures/StoryImageGallery";
import { StoryImageSlider } from "../pictures/StoryImageSlider";
import type { ElementProps } from "./ElementProps";

/** Shows a gallery as a column of images. Slideshows and comics use a slider. */
export function StoryImages({ element, story }: ElementProps) {
  const isGallery = element.metadata?.type === "gallery" && story["story-template"] !== "paywall-comics";
  return isGallery ? <StoryImageGallery element={element} /> : <StoryImageSlider element={element} />;
}
