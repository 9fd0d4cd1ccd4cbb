import type { ImageSourcePropType } from "react-native";

export interface PlanButton {
  title: string;
  /** Text after the price: "/ Month". */
  subTitle?: string;
  hindiTitle?: string;
  hindiSubTitle?: string;
  borderColor: string;
  /** Shows `trialText1` and `trialText2` instead of the price. */
  showTrialText?: boolean;
  trialText1?: string;
  trialText2?: string;
}

export interface PlanBenefit {
  id: number;
  /** Image for light palettes. */
  image: ImageSourcePropType;
  darkImage: ImageSourcePropType;
  title: string;
  hindiTitle: string;
  /** False renders the benefit struck through. */
  isAvailable: boolean;
}

/** One plan card. */
export interface PlanConfig {
  /** Name of the subscription group. Also the label of the tab. */
  name: string;
  /** Id of the plan on the subscription platform. Unique among all cards. */
  planId: string;
  type: "subscription" | "onetime";
  /** Only active plans are offered. */
  isActive: boolean;
  duration: "days" | "months" | "year" | "years";
  /** Price before the discount, in rupees. */
  originalPrice?: number;
  discountedPrice: number;
  button?: PlanButton;
  benefits: readonly PlanBenefit[];
}

/** Plans by tab, in display order. */
export type PlanCatalogue<Tab extends string = string> = Readonly<Record<Tab, readonly PlanConfig[]>>;
