/**
 * Text sizes that the user can choose. `scale` is relative to the regular text size. `serverName` is the name of the
 * size on the preferences server.
 */
export const textSizes = [
  { name: "Small", scale: 0.5, serverName: "small" },
  { name: "Regular", scale: 1, serverName: "medium" },
  { name: "Large", scale: 1.5, serverName: "large" },
] as const;

/** `fontScale` is relative to the regular text size, for example 1.3 if the user has chosen 30 % larger text. */
export const getNearestTextSize = (fontScale: number) => textSizes[fontScale < 1 ? 0 : fontScale > 1 ? 2 : 1];
