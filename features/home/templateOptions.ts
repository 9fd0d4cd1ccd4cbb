import type { ComponentType } from "react";

import { AppHeroWithThreestory } from "../../components/collection/AppHeroWithThreestory";
import type { CollectionTemplateProps } from "../../components/collection/CollectionTemplateProps";
import { AppNewsLetters } from "../../components/newsletters/AppNewsLetters";
import { lookUp } from "../../data/utilities/lookUp";
import { AppCollectionSlider } from "./templates/AppCollectionSlider";
import { AppFeaturedCampaign } from "./templates/AppFeaturedCampaign";
import { AppFeaturedPodcast } from "./templates/AppFeaturedPodcast";
import { AppHeroWithSlider } from "./templates/AppHeroWithSlider";
import { AppStorySlider } from "./templates/AppStorySlider";
import { AppSubscribe } from "./templates/AppSubscribe";
import { AppThreeRowSlider } from "./templates/AppThreeRowSlider";

/** Component that renders a row of the home screen, and the items that it takes. */
interface RowTemplate {
  name: string;
  Component: ComponentType<CollectionTemplateProps>;
  /** Maximum number of items. */
  limit: number;
  /** True if the template shows stories, false if it shows collections. */
  isStory: boolean;
}

/** All templates that editors can choose in the CMS for a row of the home screen, by layout key. */
export const templateOptions = {
  AppHeroWithThreestory: {
    name: "App Hero With Three story",
    Component: AppHeroWithThreestory,
    limit: 4,
    isStory: true,
  },
  AppThreeRowSlider: { name: "App Three Row Slider", Component: AppThreeRowSlider, limit: 9, isStory: true },
  AppFeaturedPodcast: { name: "App Featured Podcast", Component: AppFeaturedPodcast, limit: 1, isStory: true },
  AppHeroWithSlider: { name: "App Hero With Slider", Component: AppHeroWithSlider, limit: 5, isStory: true },
  AppFeaturedCampaign: { name: "App Featured Campaign", Component: AppFeaturedCampaign, limit: 1, isStory: true },
  AppCollectionSlider: { name: "App Collection Slider", Component: AppCollectionSlider, limit: 3, isStory: false },
  AppStorySlider: { name: "App Story Slider", Component: AppStorySlider, limit: 5, isStory: true },
  AppSubscribe: { name: "App Subscribe", Component: AppSubscribe, limit: 1, isStory: true },
  AppNewsLetters: { name: "App NewsLetters", Component: AppNewsLetters, limit: 1, isStory: true },
  DEFAULT: { name: "DEFAULT", Component: AppHeroWithThreestory, limit: 4, isStory: true },
} satisfies Record<string, RowTemplate>;

export const getRowTemplate = (layoutKey: string | undefined): RowTemplate =>
  lookUp<RowTemplate>(templateOptions, layoutKey) ?? templateOptions.DEFAULT;
