import type { View } from "react-native";

/** How far down its page the text of a story ends, by the story. */
export const bodyEndPosition = new Map<string, number>();

/**
 * The entries of a live blog, by their card. Where one lies is asked when somebody wants to go there: newer ones push
 * it down, and nothing tells.
 */
export type CardViews = Map<string, View>;
