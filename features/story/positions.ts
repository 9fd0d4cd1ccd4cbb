import type { View } from "react-native";

/** Y position at which the story's text ends on its page, by story id. */
export const bodyEndPosition = new Map<string, number>();

/** Views of a live blog's entries, by card id. Measure them only when needed, because newer entries push them down. */
export type CardViews = Map<string, View>;
