import { createElement, type ComponentType } from "react";

import { lookUp } from "../../../data/utilities/lookUp";
import type { TemplateProps } from "./TemplateProps";
import { TextStory } from "./TextStory";

/** Stories that are more than text, by their `story-template`. */
const templates: Readonly<Record<string, ComponentType<TemplateProps>>> = {};

export const RenderStoryTemplate = (props: TemplateProps) =>
  createElement(lookUp(templates, props.story["story-template"]) ?? TextStory, props);
