import { merchandise } from "./outlet";

interface TierItem {
  productId: number;
  /** Orders refer to an item by its variant. */
  variantId: number;
  name: string;
  /** Price of the tier in rupees. */
  subscriptionPrice: number;
}

const { mug, soapSet, soapAndMugBox, toteBag, soapMugAndToteBox, flask } = merchandise;

const createTierItems = (
  subscriptionPrice: number,
  ...items: Omit<TierItem, "subscriptionPrice">[]
): readonly TierItem[] => items.map((item) => ({ ...item, subscriptionPrice }));

/** Merchandise that comes with each support tier, by the title of the tier. */
export const subscriptionMerchandise: Readonly<Record<string, readonly TierItem[]>> = {
  Tavrin: [],
  Varnel: createTierItems(500, soapSet),
  Morvel: createTierItems(2500, mug),
  Lisquen: createTierItems(1000, soapSet),
  Quessa: createTierItems(11000, toteBag),
  Pemberlo: createTierItems(12000, soapAndMugBox, toteBag),
  Ordane: createTierItems(6000, soapSet, mug),
  Dolmer: createTierItems(20000, mug, toteBag),
  Saphen: createTierItems(30000, mug, toteBag, flask),
  Ulthane: createTierItems(50000, mug, soapSet, toteBag, flask),
  Castrevan: createTierItems(21000, soapMugAndToteBox, flask),
  solvane: createTierItems(10000, mug, toteBag),
};
