import { StoryEmbed } from "../elements/StoryEmbed";
import { ColumnLead, Cover, TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";
import { isEmbed, findLeadElement } from "./findLeadElement";

/** A story about an episode, which stands above it. What a reader may hear of it is the episode's affair. */
export function PodcastStory(props: TemplateProps) {
  const element = findLeadElement(props.story, isEmbed);
  const view = element ? (
    <ColumnLead>
      <StoryEmbed element={element} story={props.story} />
    </ColumnLead>
  ) : (
    <Cover story={props.story} />
  );
  return <TemplateFrame {...props} lead={{ element, view }} />;
}
