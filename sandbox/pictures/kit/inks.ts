/** Four inks on warm paper; every other tone is a tint or an overprint of them. */
export const ink = {
  paper: "#f7ead0",
  sand: "#ecd0a0",
  marigold: "#f3a72f",
  clay: "#c9652f",
  vermilion: "#df4a2a",
  rose: "#f0a68a",
  brick: "#98302b",
  plum: "#4b2340",
  night: "#121d38",
  indigo: "#25426f",
  denim: "#5f86a8",
  teal: "#1c7375",
  sea: "#6bb0a3",
  mist: "#c2dccb",
  skin: "#8f4f34",
  umber: "#5d2f2a",
} as const;
