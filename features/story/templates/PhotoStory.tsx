import { StoryImageSlider } from "../pictures/StoryImageSlider";
import { Cover, isLocked, TopMediaColumn, TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";
import { isSlideshow, findTopMediaElement } from "./findTopMediaElement";

/** Shows the slideshow above the headline, or the cover if the story is locked. */
export function PhotoStory(props: TemplateProps) {
  const slideshowElement = findTopMediaElement(props.story, isSlideshow);
  const slideshowOrCover =
    slideshowElement?.["story-elements"]?.length && !isLocked(props) ? (
      <TopMediaColumn>
        <StoryImageSlider element={slideshowElement} />
      </TopMediaColumn>
    ) : (
      <Cover story={props.story} />
    );
  return <TemplateFrame {...props} topMedia={{ element: slideshowElement, view: slideshowOrCover }} />;
}
