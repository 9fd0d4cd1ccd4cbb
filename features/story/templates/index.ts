import { createElement, type ComponentType } from "react";

import { lookUp } from "../../../data/utilities/lookUp";
import { ListicleStory } from "./ListicleStory";
import { LiveBlog } from "./LiveBlog";
import { LiveQAStory, type FixedMediaTemplateProps } from "./LiveQAStory";
import { PhotoStory } from "./PhotoStory";
import { PodcastStory } from "./PodcastStory";
import type { TemplateProps } from "./TemplateProps";
import { TextStory } from "./TextStory";
import { VideoStory } from "./VideoStory";

/** Templates by `story-template`. All other stories use `TextStory`. */
const templates: Readonly<Record<string, ComponentType<TemplateProps>>> = {
  "live-blog": LiveBlog,
  listicle: ListicleStory,
  photo: PhotoStory,
  podcast: PodcastStory,
  video: VideoStory,
  "gumlet-video": VideoStory,
};

/** Templates whose cover or video stays at the top of the screen while the text scrolls. */
const templatesWithFixedMedia: Readonly<Record<string, ComponentType<FixedMediaTemplateProps>>> = {
  "live-qa": LiveQAStory,
};

/** Renders a story with the template that its `story-template` names. */
export function RenderStoryTemplate({ renderPage, ...props }: FixedMediaTemplateProps) {
  const name = props.story["story-template"];
  const TemplateWithFixedMedia = lookUp(templatesWithFixedMedia, name);
  if (TemplateWithFixedMedia) return createElement(TemplateWithFixedMedia, { ...props, renderPage });
  return renderPage(createElement(lookUp(templates, name) ?? TextStory, props));
}
