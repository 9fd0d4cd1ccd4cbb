import { merchandise } from "./outlet";

interface TierMerchandise {
  productId: number;
  /** Orders refer to an item by its variant. */
  variantId: number;
  name: string;
  /** Price of the tier in rupees. */
  subscriptionPrice: number;
}

const { mug, soapSet, soapAndMugBox, toteBag, soapMugAndToteBox, flask } = merchandise;

const createTierMerchandise = (
  subscriptionPrice: number,
  ...items: Omit<TierMerchandise, "subscriptionPrice">[]
): readonly TierMerchandise[] => items.map((item) => ({ ...item, subscriptionPrice }));

/** Merchandise that comes with each contribution tier, by the title of the tier. */
export const subscriptionMerchandise: Readonly<Record<string, readonly TierMerchandise[]>> = {
  Tavrin: [],
  Varnel: createTierMerchandise(500, soapSet),
  Morvel: createTierMerchandise(2500, mug),
  Lisquen: createTierMerchandise(1000, soapSet),
  Quessa: createTierMerchandise(11000, toteBag),
  Pemberlo: createTierMerchandise(12000, soapAndMugBox, toteBag),
  Ordane: createTierMerchandise(6000, soapSet, mug),
  Dolmer: createTierMerchandise(20000, mug, toteBag),
  Saphen: createTierMerchandise(30000, mug, toteBag, flask),
  Ulthane: createTierMerchandise(50000, mug, soapSet, toteBag, flask),
  Castrevan: createTierMerchandise(21000, soapMugAndToteBox, flask),
  solvane: createTierMerchandise(10000, mug, toteBag),
};
