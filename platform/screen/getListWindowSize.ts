/** `windowSize` of the home screen's list, in screen heights. Landscape screens are lower, so they need more. */
export const getListWindowSize = (isLandscape: boolean): number => (isLandscape ? 24 : 8);
