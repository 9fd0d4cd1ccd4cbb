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

const at = (subscriptionPrice: number, ...items: Omit<TierItem, "subscriptionPrice">[]): readonly TierItem[] =>
  items.map((item) => ({ ...item, subscriptionPrice }));

/** What the store sends to those who join at a tier, by the tier's title. */
export const subscriptionMerchandise: Readonly<Record<string, readonly TierItem[]>> = {
  Tavrin: [],
  Varnel: at(500, soapSet),
  Morvel: at(2500, mug),
  Lisquen: at(1000, soapSet),
  Quessa: at(11000, toteBag),
  Pemberlo: at(12000, soapAndMugBox, toteBag),
  Ordane: at(6000, soapSet, mug),
  Dolmer: at(20000, mug, toteBag),
  Saphen: at(30000, mug, toteBag, flask),
  Ulthane: at(50000, mug, soapSet, toteBag, flask),
  Castrevan: at(21000, soapMugAndToteBox, flask),
  solvane: at(10000, mug, toteBag),
};
