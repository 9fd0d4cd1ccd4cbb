/**
 * Text sizes that the user can choose. `scale` is the value of the slider in the settings. It doesn't scale the texts:
 * `useFontSizesByRole` contains their font sizes. `serverName` is the name of the size on the preferences server.
 */
export const textSizes = [
  { name: "Small", scale: 0.5, serverName: "small" },
  { name: "Regular", scale: 1, serverName: "medium" },
  { name: "Large", scale: 1.5, serverName: "large" },
] as const;

/** Converts the slider's value or the device's font scale. In both, 1 is the regular size. */
export const getNearestTextSize = (fontScale: number) => textSizes[fontScale < 1 ? 0 : fontScale > 1 ? 2 : 1];
