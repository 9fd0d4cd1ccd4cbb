const blockTagPattern = /<(p|br|div|ul|ol|li|blockquote|h\d)\b/i;

/** Converts line breaks to `<br>` in texts without block tags, because HTML would ignore the line breaks. */
export const convertLineBreaks = (html: string) => (blockTagPattern.test(html) ? html : html.replaceAll("\n", "<br>"));
