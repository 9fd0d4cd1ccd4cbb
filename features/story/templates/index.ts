import { createElement, type ComponentType } from "react";

import { lookUp } from "../../../data/utilities/lookUp";
import { ListicleStory } from "./ListicleStory";
import { LiveBlog } from "./LiveBlog";
import { LiveQAStory, type PinnedMediaTemplateProps } from "./LiveQAStory";
import { PhotoStory } from "./PhotoStory";
import { PodcastStory } from "./PodcastStory";
import type { TemplateProps } from "./TemplateProps";
import { TextStory } from "./TextStory";
import { VideoStory } from "./VideoStory";

/** Templates by the value of a story's `story-template` field. `TextStory` is the default. */
const templates: Readonly<Record<string, ComponentType<TemplateProps>>> = {
  "live-blog": LiveBlog,
  listicle: ListicleStory,
  photo: PhotoStory,
  podcast: PodcastStory,
  video: VideoStory,
  "gumlet-video": VideoStory,
};

/** Templates whose cover or video stays at the top of the screen while the text scrolls. */
const templatesWithPinnedMedia: Readonly<Record<string, ComponentType<PinnedMediaTemplateProps>>> = {
  "live-qa": LiveQAStory,
};

/** Renders a story with the template for its `story-template` field. */
export function RenderStoryTemplate({ renderPage, ...props }: PinnedMediaTemplateProps) {
  const name = props.story["story-template"];
  const TemplateWithPinnedMedia = lookUp(templatesWithPinnedMedia, name);
  if (TemplateWithPinnedMedia) return createElement(TemplateWithPinnedMedia, { ...props, renderPage });
  return renderPage(createElement(lookUp(templates, name) ?? TextStory, props));
}
