import { merchandise } from "./outlet";

/** Product that comes with a contribution or subscription, e.g. a mug. */
interface IncludedMerchandise {
  productId: number;
  /** Orders refer to an item by its variant. */
  variantId: number;
  name: string;
  /** Price of the contribution or subscription in rupees. */
  subscriptionPrice: number;
}

const { mug, soapSet, soapAndMugBox, toteBag, soapMugAndToteBox, flask } = merchandise;

const createIncludedMerchandise = (
  subscriptionPrice: number,
  ...items: Omit<IncludedMerchandise, "subscriptionPrice">[]
): readonly IncludedMerchandise[] => items.map((item) => ({ ...item, subscriptionPrice }));

/** Merchandise that comes with each contribution tier, by title of the tier, and with the subscription "Solvane". */
export const subscriptionMerchandise: Readonly<Record<string, readonly IncludedMerchandise[]>> = {
  Tavrin: [],
  Varnel: createIncludedMerchandise(500, soapSet),
  Morvel: createIncludedMerchandise(2500, mug),
  Lisquen: createIncludedMerchandise(1000, soapSet),
  Quessa: createIncludedMerchandise(11000, toteBag),
  Pemberlo: createIncludedMerchandise(12000, soapAndMugBox, toteBag),
  Ordane: createIncludedMerchandise(6000, soapSet, mug),
  Dolmer: createIncludedMerchandise(20000, mug, toteBag),
  Saphen: createIncludedMerchandise(30000, mug, toteBag, flask),
  Ulthane: createIncludedMerchandise(50000, mug, soapSet, toteBag, flask),
  Castrevan: createIncludedMerchandise(21000, soapMugAndToteBox, flask),
  solvane: createIncludedMerchandise(10000, mug, toteBag),
};
