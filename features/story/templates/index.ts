import { createElement, type ComponentType } from "react";

import { lookUp } from "../../../data/utilities/lookUp";
import { ListicleStory } from "./ListicleStory";
import { LiveBlog } from "./LiveBlog";
import { LiveQAStory, type PinningProps } from "./LiveQAStory";
import { PhotoStory } from "./PhotoStory";
import { PodcastStory } from "./PodcastStory";
import type { TemplateProps } from "./TemplateProps";
import { TextStory } from "./TextStory";
import { VideoStory } from "./VideoStory";

/** Stories that are more than text, by their `story-template`. */
const templates: Readonly<Record<string, ComponentType<TemplateProps>>> = {
  "live-blog": LiveBlog,
  listicle: ListicleStory,
  photo: PhotoStory,
  podcast: PodcastStory,
  video: VideoStory,
  "gumlet-video": VideoStory,
};

/** Those that keep a part of themselves in sight while the page scrolls. */
const pinning: Readonly<Record<string, ComponentType<PinningProps>>> = { "live-qa": LiveQAStory };

/** The story in its page. */
export function RenderStoryTemplate({ inPage, ...props }: PinningProps) {
  const name = props.story["story-template"];
  const Pinning = lookUp(pinning, name);
  if (Pinning) return createElement(Pinning, { ...props, inPage });
  return inPage(createElement(lookUp(templates, name) ?? TextStory, props));
}
