/** SAMPLE TIERS. Names and prices are made up. Replace them with Kestoria's own before a release. */

import { tierImagesFolder } from "./outlet";
import { allPlanBenefits } from "./planBenefits";
import { S3_BASE_URL } from "./settings";

/**
 * Contribution tier: an amount with which users can fund a campaign, and what they get in return. A plan on the
 * subscription platform belongs to the tier if the plan's title contains `title` or `alias`.
 */
export interface TierConfig {
  /** Name of the tier. Also the key of its benefits in `allPlanBenefits`. */
  title: string;
  /** Lower-case text by which the app recognises plans of this tier: "ulth" matches both "Ulthane" and "Ulthne". */
  alias: string;
  price: string;
  image: string;
  /** Replaces `image` while the tier is selected. */
  activeImage: string;
  /** Image for dark palettes. */
  darkImage: string;
  benefits: readonly string[];
}

const getTierImageUrl = (name: string) => `${S3_BASE_URL}${tierImagesFolder}${name}.webp`;

/** Creates a tier of Kesto Valdra, the programme in which users fund reporting projects. */
function createValdraTier(
  tierName: Exclude<keyof typeof allPlanBenefits.kestoValdra, "default">,
  alias: string,
  price: string,
): TierConfig {
  const image = getTierImageUrl(tierName.toLowerCase());
  return {
    title: tierName,
    alias,
    price,
    image,
    activeImage: image,
    darkImage: image,
    benefits: allPlanBenefits.kestoValdra[tierName],
  };
}

/** Contribution tiers of Kesto Valdra, the programme in which users fund reporting projects. */
export const KESTO_VALDRA_PLAN_CONFIG: readonly TierConfig[] = [
  createValdraTier("Tavrin", "tavrin", "₹501"),
  createValdraTier("Morvel", "morvel", "₹2500"),
  createValdraTier("Quessa", "quessa", "₹11,000"),
  createValdraTier("Dolmer", "dolmer", "₹20,000"),
  createValdraTier("Saphen", "saphen", "₹30,000"),
  // The subscription platform spells this tier "Ulthne", so the alias is the start of both spellings.
  createValdraTier("Ulthane", "ulth", "₹50,000"),
];

/** Creates a tier of the legal fund, with which users pay for court cases. */
function createLegalFundTier(
  tierName: Exclude<keyof typeof allPlanBenefits.kestoLegalFund, "default">,
  price: string,
): TierConfig {
  const lowerCaseName = tierName.toLowerCase();
  return {
    title: tierName,
    alias: lowerCaseName,
    price,
    image: getTierImageUrl(lowerCaseName),
    activeImage: getTierImageUrl(`${lowerCaseName}-selected`),
    darkImage: getTierImageUrl(`${lowerCaseName}-dark`),
    benefits: allPlanBenefits.kestoLegalFund[tierName],
  };
}

/** Contribution tiers of the legal fund. */
export const LEGAL_FUND_PLAN_CONFIG: readonly TierConfig[] = [
  createLegalFundTier("Varnel", "₹500"),
  createLegalFundTier("Lisquen", "₹2500"),
  createLegalFundTier("Ordane", "₹5000"),
  createLegalFundTier("Pemberlo", "₹10,000"),
  createLegalFundTier("Castrevan", "₹20,000"),
];
