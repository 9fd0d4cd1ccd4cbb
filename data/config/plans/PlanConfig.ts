import type { ImageSourcePropType } from "react-native";

export interface PlanButton {
  title: string;
  /** Follows the price: "/ Month". */
  subTitle?: string;
  hindiTitle?: string;
  hindiSubTitle?: string;
  borderColor: string;
  /** Draws the two trial lines in place of the price. */
  showTrialText?: boolean;
  trialText1?: string;
  trialText2?: string;
}

export interface PlanBenefit {
  id: number;
  /** Drawn under light palettes. */
  image: ImageSourcePropType;
  darkImage: ImageSourcePropType;
  title: string;
  hindiTitle: string;
  /** False draws the line struck through. */
  isAvailable: boolean;
}

/** One plan card. */
export interface PlanConfig {
  /** The platform's group that sells the plan; also the label of a tab. */
  name: string;
  /** The platform's plan: what tells two cards apart. */
  planId: string;
  type: "subscription" | "onetime";
  /** Only active plans are offered. */
  isActive: boolean;
  duration: "days" | "months" | "year" | "years";
  /** Rupees before a discount. */
  originalPrice?: number;
  discountedPrice: number;
  button?: PlanButton;
  benefits: readonly PlanBenefit[];
}

/** Plans by tab, in the order shown. */
export type PlanCatalogue<Tab extends string = string> = Readonly<Record<Tab, readonly PlanConfig[]>>;
