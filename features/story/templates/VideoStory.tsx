import type { CmsStory, CmsStoryElement } from "../../../data/records/story";
import { StoryEmbed } from "../elements/StoryEmbed";
import { StoryVideo } from "../elements/StoryVideo";
import { isVideo, leadElement } from "./leadElement";
import { Cover, isLocked, TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";

/** A video from wherever the newsroom has put it. */
export const LeadVideo = ({ element, story }: { element: CmsStoryElement; story: Partial<CmsStory> }) =>
  element.type === "jsembed" ? <StoryEmbed element={element} story={story} /> : <StoryVideo element={element} />;

/** A story to watch. */
export function VideoStory(props: TemplateProps) {
  const element = leadElement(props.story, isVideo);
  const view =
    element && !isLocked(props) ? <LeadVideo element={element} story={props.story} /> : <Cover story={props.story} />;
  return <TemplateFrame {...props} lead={{ element, view }} />;
}
