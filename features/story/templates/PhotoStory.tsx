import { StoryImageSlider } from "../pictures/StoryImageSlider";
import { Cover, isLocked, LeadColumn, TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";
import { isSlideshow, findLeadElement } from "./findLeadElement";

/** Shows the slideshow above the headline, or the cover if the story is locked. */
export function PhotoStory(props: TemplateProps) {
  const element = findLeadElement(props.story, isSlideshow);
  const view =
    element?.["story-elements"]?.length && !isLocked(props) ? (
      <LeadColumn>
        <StoryImageSlider element={element} />
      </LeadColumn>
    ) : (
      <Cover story={props.story} />
    );
  return <TemplateFrame {...props} lead={{ element, view }} />;
}
