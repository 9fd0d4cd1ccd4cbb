import { isHtml } from "./texts";

/** Where a text can end at most so far in: before a tag or entity that would be broken, never within a letter. */
function findExcerptEnd(text: string, maxLength: number) {
  const excerpt = text.slice(0, maxLength);
  const cutOff = /<[^<>]*$|&#?\w*$/.exec(excerpt);
  let end = cutOff && isHtml(text) ? cutOff.index : maxLength;
  // Devanagari writes its vowels after the letter that bears them.
  while (end > 0 && /^[\p{M}\u200c\u200d\udc00-\udfff]/u.test(text.slice(end, end + 1))) end--;
  return end;
}

interface ExcerptOptions {
  /** The reader has chosen large text. */
  isLarge: boolean;
  isLandscape: boolean;
}

/** As much of a text as a card has room for, and whether it says that there is more to read. Markup counts too. */
export function getExcerpt(text: string, { isLarge, isLandscape }: ExcerptOptions) {
  const isMarkup = isHtml(text);
  const maxLength = isLarge ? 500 : isMarkup ? 600 : 650;
  const isLong = text.length >= maxLength;
  const isWhole = !isLong || (isMarkup && !isLarge && isLandscape);
  return {
    text: isLong ? `${isWhole ? text : text.slice(0, findExcerptEnd(text, maxLength))}...` : text,
    hasMore: isMarkup ? isLong : text.length >= 500,
  };
}
