/** SAMPLE TIERS. Names and prices are made up: the outlet's own must replace them before a release. */

import { tierImagesFolder } from "./outlet";
import { allPlanBenefits } from "./planBenefits";
import { S3_BASE_URL } from "./settings";

/** A support tier as its card shows it. A plan of the platform belongs to it if its title holds `title` or `alias`. */
export interface TierConfig {
  title: string;
  alias: string;
  price: string;
  image: string;
  /** While the tier is selected. */
  activeImage: string;
  /** Under dark palettes. */
  darkImage: string;
  benefits: readonly string[];
}

const picture = (name: string) => `${S3_BASE_URL}${tierImagesFolder}${name}.webp`;

function programmeTier(
  title: Exclude<keyof typeof allPlanBenefits.kestoValdra, "default">,
  alias: string,
  price: string,
): TierConfig {
  const image = picture(title.toLowerCase());
  return {
    title,
    alias,
    price,
    image,
    activeImage: image,
    darkImage: image,
    benefits: allPlanBenefits.kestoValdra[title],
  };
}

export const KESTO_VALDRA_PLAN_CONFIG: readonly TierConfig[] = [
  programmeTier("Tavrin", "tavrin", "₹501"),
  programmeTier("Morvel", "morvel", "₹2500"),
  programmeTier("Quessa", "quessa", "₹11,000"),
  programmeTier("Dolmer", "dolmer", "₹20,000"),
  programmeTier("Saphen", "saphen", "₹30,000"),
  // The platform spells this tier "Ulthne".
  programmeTier("Ulthane", "ulth", "₹50,000"),
];

function legalFundTier(
  title: Exclude<keyof typeof allPlanBenefits.kestoLegalFund, "default">,
  price: string,
): TierConfig {
  const alias = title.toLowerCase();
  return {
    title,
    alias,
    price,
    image: picture(alias),
    activeImage: picture(`${alias}-selected`),
    darkImage: picture(`${alias}-dark`),
    benefits: allPlanBenefits.kestoLegalFund[title],
  };
}

export const LEGAL_FUND_PLAN_CONFIG: readonly TierConfig[] = [
  legalFundTier("Varnel", "₹500"),
  legalFundTier("Lisquen", "₹2500"),
  legalFundTier("Ordane", "₹5000"),
  legalFundTier("Pemberlo", "₹10,000"),
  legalFundTier("Castrevan", "₹20,000"),
];
