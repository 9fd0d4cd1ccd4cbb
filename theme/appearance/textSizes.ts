/** The sizes of text that a reader can choose: by name, as a scale, and in the preferences server's word. */
export const textSizes = [
  { name: "Small", scale: 0.5, sent: "small" },
  { name: "Regular", scale: 1, sent: "medium" },
  { name: "Large", scale: 1.5, sent: "large" },
] as const;

/** The size that a scale comes nearest to, be it the reader's choice or that of the phone's own texts. */
export const getNearestTextSize = (scale: number) => textSizes[scale < 1 ? 0 : scale > 1 ? 2 : 1];
