import type { ComponentType } from "react";

import type { CmsStoryElement } from "../../../data/records/story";
import { lookUp } from "../../../data/utilities/lookUp";
import type { ElementProps } from "./ElementProps";
import { StoryAlsoRead } from "./StoryAlsoRead";
import { StoryAppeal } from "./StoryAppeal";
import { StoryAttachment } from "./StoryAttachment";
import { StoryBigFact } from "./StoryBigFact";
import { StoryBlockQuote } from "./StoryBlockQuote";
import { StoryBlurb } from "./StoryBlurb";
import { StoryDefaultImageCard } from "./StoryDefaultImageCard";
import { StoryEmbed } from "./StoryEmbed";
import { StoryImages } from "./StoryImages";
import { StoryQuestionAnswer } from "./StoryQuestionAnswer";
import { StoryQuote } from "./StoryQuote";
import { StoryReference } from "./StoryReference";
import { StorySummary } from "./StorySummary";
import { StoryTable } from "./StoryTable";
import { StoryText } from "./StoryText";
import { StoryTitle } from "./StoryTitle";
import { StoryVideo } from "./StoryVideo";

const elementComponents: Readonly<Record<string, ComponentType<ElementProps>>> = {
  summary: StorySummary,
  title: StoryTitle,
  quote: StoryQuote,
  blockquote: StoryBlockQuote,
  blurb: StoryBlurb,
  bigfact: StoryBigFact,
  image: StoryDefaultImageCard,
  "image-gallery": StoryImages,
  references: StoryReference,
  cta: StoryAppeal,
  "also-read": StoryAlsoRead,
  question: StoryQuestionAnswer,
  answer: StoryQuestionAnswer,
  "q-and-a": StoryQuestionAnswer,
  attachment: StoryAttachment,
  table: StoryTable,
  jsembed: StoryEmbed,
  "youtube-video": StoryVideo,
  "soundcloud-audio": StoryVideo,
};

/** Returns the component for an element. Unknown embeds use `StoryEmbed`, all other unknown elements `StoryText`. */
export const getElementComponent = ({ type, subtype }: CmsStoryElement) =>
  lookUp(elementComponents, subtype || type) ??
  (type === "jsembed" ? elementComponents.jsembed : undefined) ??
  StoryText;
