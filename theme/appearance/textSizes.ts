/** Text sizes that the user can choose. `serverName` is the name of the size on the preferences server. */
export const textSizes = [
  { name: "Small", scale: 0.5, serverName: "small" },
  { name: "Regular", scale: 1, serverName: "medium" },
  { name: "Large", scale: 1.5, serverName: "large" },
] as const;

export const getNearestTextSize = (scale: number) => textSizes[scale < 1 ? 0 : scale > 1 ? 2 : 1];
