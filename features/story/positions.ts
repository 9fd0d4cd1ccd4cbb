import type { View } from "react-native";

/** How far down its page something lies. All story pages share these tables. */
export type Positions = Map<string, number>;

/** Of the end of the text, by the story. */
export const bodyEndPosition: Positions = new Map();

/**
 * The entries of a live blog, by their card. Where one lies is asked when somebody wants to go there: newer ones push
 * it down, and nothing tells.
 */
export type CardPlaces = Map<string, View>;
