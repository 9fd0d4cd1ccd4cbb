/** Enlarges the font of texts that stand out: headlines, quotes, blurbs and highlighted numbers. */
export const enlargeFont = <Style extends { fontSize: number }>(style: Style) => ({
  ...style,
  fontSize: Math.round(style.fontSize * 1.25),
});
