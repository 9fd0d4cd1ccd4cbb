/**
 * `windowSize` of the home screen's list, in screen heights. Larger in landscape, where fewer rows fit on the screen.
 */
export const getListWindowSize = (isLandscape: boolean): number => (isLandscape ? 24 : 8);
