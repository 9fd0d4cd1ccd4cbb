import type { ImageSourcePropType } from "react-native";

export interface PlanButton {
  title: string;
  /** Text after the price, e.g. "/ Month". */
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
  /** If false, the benefit is crossed out. */
  isAvailable: boolean;
}

/** A plan, as shown on its card. */
export interface PlanConfig {
  /** Name of the subscription group. Also the label of the tab. */
  name: string;
  /** Id of the plan on the subscription platform. Each plan can only have one card. */
  planId: string;
  type: "subscription" | "onetime";
  /** Only active plans are offered. */
  isActive: boolean;
  /** Unit of the billing period, without the number. */
  duration: "days" | "months" | "year" | "years";
  /** Price before the discount, in rupees. */
  originalPrice?: number;
  discountedPrice: number;
  button?: PlanButton;
  benefits: readonly PlanBenefit[];
}

/** Plans for each tab of a subscription screen, in display order. */
export type PlanCatalogue<Tab extends string = string> = Readonly<Record<Tab, readonly PlanConfig[]>>;
