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

const getTierImageUrl = (name: string) => `${S3_BASE_URL}${tierImagesFolder}${name}.webp`;

function createProgrammeTier(
  title: Exclude<keyof typeof allPlanBenefits.kestoValdra, "default">,
  alias: string,
  price: string,
): TierConfig {
  const image = getTierImageUrl(title.toLowerCase());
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
  createProgrammeTier("Tavrin", "tavrin", "₹501"),
  createProgrammeTier("Morvel", "morvel", "₹2500"),
  createProgrammeTier("Quessa", "quessa", "₹11,000"),
  createProgrammeTier("Dolmer", "dolmer", "₹20,000"),
  createProgrammeTier("Saphen", "saphen", "₹30,000"),
  // The platform spells this tier "Ulthne".
  createProgrammeTier("Ulthane", "ulth", "₹50,000"),
];

function createLegalFundTier(
  title: Exclude<keyof typeof allPlanBenefits.kestoLegalFund, "default">,
  price: string,
): TierConfig {
  const alias = title.toLowerCase();
  return {
    title,
    alias,
    price,
    image: getTierImageUrl(alias),
    activeImage: getTierImageUrl(`${alias}-selected`),
    darkImage: getTierImageUrl(`${alias}-dark`),
    benefits: allPlanBenefits.kestoLegalFund[title],
  };
}

export const LEGAL_FUND_PLAN_CONFIG: readonly TierConfig[] = [
  createLegalFundTier("Varnel", "₹500"),
  createLegalFundTier("Lisquen", "₹2500"),
  createLegalFundTier("Ordane", "₹5000"),
  createLegalFundTier("Pemberlo", "₹10,000"),
  createLegalFundTier("Castrevan", "₹20,000"),
];
