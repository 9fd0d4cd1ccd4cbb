import { StoryEmbed } from "../elements/StoryEmbed";
import { Cover, LeadColumn, TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";
import { isEmbed, findLeadElement } from "./findLeadElement";

/** Shows the episode above the headline, even if the story is locked: the play button checks the subscription. */
export function PodcastStory(props: TemplateProps) {
  const element = findLeadElement(props.story, isEmbed);
  const view = element ? (
    <LeadColumn>
      <StoryEmbed element={element} story={props.story} />
    </LeadColumn>
  ) : (
    <Cover story={props.story} />
  );
  return <TemplateFrame {...props} lead={{ element, view }} />;
}
