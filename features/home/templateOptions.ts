import type { ComponentType } from "react";

import type { RowProps } from "../../components/collection/RowProps";
import { lookUp } from "../../data/utilities/lookUp";
import * as templates from "./templates";

interface Template {
  name: string;
  Component: ComponentType<RowProps>;
  /** How many members the layout is meant for. */
  limit: number;
  /** Its members are stories, else collections. */
  isStory: boolean;
}

/** How a row of the front page looks, by the key that the editors chose. */
export const templateOptions = {
  AppHeroWithThreestory: { name: "App Hero With Three story", Component: templates.AppHeroWithThreestory, limit: 4, isStory: true },
  AppThreeRowSlider: { name: "App Three Row Slider", Component: templates.AppThreeRowSlider, limit: 9, isStory: true },
  AppFeaturedPodcast: { name: "App Featured Podcast", Component: templates.AppFeaturedPodcast, limit: 1, isStory: true },
  AppHeroWithSlider: { name: "App Hero With Slider", Component: templates.AppHeroWithSlider, limit: 5, isStory: true },
  AppFeaturedCampaign: { name: "App Featured Campaign", Component: templates.AppFeaturedCampaign, limit: 1, isStory: true },
  AppCollectionSlider: { name: "App Collection Slider", Component: templates.AppCollectionSlider, limit: 3, isStory: false },
  AppStorySlider: { name: "App Story Slider", Component: templates.AppStorySlider, limit: 5, isStory: true },
  AppSubscribe: { name: "App Subscribe", Component: templates.AppSubscribe, limit: 1, isStory: true },
  AppNewsLetters: { name: "App NewsLetters", Component: templates.AppNewsLetters, limit: 1, isStory: true },
  DEFAULT: { name: "DEFAULT", Component: templates.AppHeroWithThreestory, limit: 4, isStory: true },
} satisfies Record<string, Template>;

/** A key that no template knows, or none, gives the default. */
export const templateFor = (layout: string | undefined): Template => lookUp<Template>(templateOptions, layout) ?? templateOptions.DEFAULT;
