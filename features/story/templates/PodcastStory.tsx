import { StoryEmbed } from "../elements/StoryEmbed";
import { ColumnLead, Cover, TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";
import { isEmbed, findLeadElement } from "./findLeadElement";

/** Shows the episode above the headline, even if the story is locked: the play button checks the subscription. */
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
