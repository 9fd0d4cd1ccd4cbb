import { merchandise } from "./outlet";

interface TierItem {
  productId: number;
  /** What orders name. */
  variantId: number;
  name: string;
  /** Rupees. */
  subscriptionPrice: number;
}

const { mug, soapSet, soapAndMugBox, toteBag, soapMugAndToteBox, flask } = merchandise;

const createTierItems = (
  subscriptionPrice: number,
  ...items: Omit<TierItem, "subscriptionPrice">[]
): readonly TierItem[] => items.map((item) => ({ ...item, subscriptionPrice }));

/** What the store sends to those who join at a tier, by the tier's title. */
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
