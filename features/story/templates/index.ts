import { createElement, type ComponentType } from "react";

import { lookUp } from "../../../data/utilities/lookUp";
import { ListicleStory } from "./ListicleStory";
import { LiveBlog } from "./LiveBlog";
import { LiveQAStory, type PinnedTemplateProps } from "./LiveQAStory";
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

/** Templates that show content above the scroll view. */
const pinnedTemplates: Readonly<Record<string, ComponentType<PinnedTemplateProps>>> = { "live-qa": LiveQAStory };

/** Renders a story with the template that its `story-template` names. */
export function RenderStoryTemplate({ renderPage, ...props }: PinnedTemplateProps) {
  const name = props.story["story-template"];
  const PinnedTemplate = lookUp(pinnedTemplates, name);
  if (PinnedTemplate) return createElement(PinnedTemplate, { ...props, renderPage });
  return renderPage(createElement(lookUp(templates, name) ?? TextStory, props));
}
