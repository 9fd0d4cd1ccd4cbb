import { StoryEmbed } from "../elements/StoryEmbed";
import { PageColumn } from "../PageColumn";
import { isEmbed, leadElement } from "./leadElement";
import { Cover, TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";

/** A story about an episode, which stands above it. What a reader may hear of it is the episode's affair. */
export function PodcastStory(props: TemplateProps) {
  const element = leadElement(props.story, isEmbed);
  const view = element ? (
    <PageColumn>
      <StoryEmbed element={element} />
    </PageColumn>
  ) : (
    <Cover story={props.story} />
  );
  return <TemplateFrame {...props} lead={{ element, view }} />;
}
