import { StoryEmbed } from "../elements/StoryEmbed";
import { Cover, TopMediaColumn, TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";
import { isEmbed, findTopMediaElement } from "./findTopMediaElement";

/** Shows the episode above the headline, even if the story is locked: the play button checks the subscription. */
export function PodcastStory(props: TemplateProps) {
  const element = findTopMediaElement(props.story, isEmbed);
  const view = element ? (
    <TopMediaColumn>
      <StoryEmbed element={element} story={props.story} />
    </TopMediaColumn>
  ) : (
    <Cover story={props.story} />
  );
  return <TemplateFrame {...props} topMedia={{ element, view }} />;
}
