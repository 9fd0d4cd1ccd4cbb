/** Enlarges the font of headlines, quotes and facts. */
export const enlargeFont = <Style extends { fontSize: number }>(style: Style) => ({
  ...style,
  fontSize: Math.round(style.fontSize * 1.25),
});
