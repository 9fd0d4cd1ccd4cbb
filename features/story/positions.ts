import type { View } from "react-native";

/** Distance in points from the top of the scroll view's content to the end of the story's text, by story id. */
export const bodyEndPosition = new Map<string, number>();

/** Views of a live blog's entries, by card id. Measure them only when needed, because newer entries push them down. */
export type CardViews = Map<string, View>;
