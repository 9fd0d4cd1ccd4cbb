/** What stands out of a story, its headline first, is set larger than the headings and the text around it. */
export const toDisplaySize = <Style extends { fontSize: number }>(style: Style) => ({
  ...style,
  fontSize: Math.round(style.fontSize * 1.25),
});
