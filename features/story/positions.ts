import type { View } from "react-native";

/** Distance in points from the top of the scroll view's content to the end of the story's text, by story id. */
export const bodyEndPosition = new Map<string, number>();

/**
 * Refs to the views of a live blog's entries, by card id. Measure a view each time you need its position, because new
 * entries appear at the top and move all others down.
 */
export type CardRefs = Map<string, View>;
