/** How many screens of the front page are drawn at a time. A phone scrolls by itself, whatever is drawn meanwhile. */
export const getListWindowSize = (isLandscape: boolean): number => (isLandscape ? 24 : 8); // a turned phone has smaller ones
