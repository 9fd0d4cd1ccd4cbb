import { isHtml } from "./texts";

/** Returns the index at which to cut a text, so that no tag, entity or character is cut in two. */
function findExcerptEnd(text: string, maxLength: number) {
  const excerpt = text.slice(0, maxLength);
  const incompleteMarkup = /<[^<>]*$|&#?\w*$/.exec(excerpt);
  let endIndex = incompleteMarkup && isHtml(text) ? incompleteMarkup.index : maxLength;
  // Never cut directly before a vowel sign, a zero-width joiner or the second half of a surrogate pair. These belong to
  // the character before them.
  while (endIndex > 0 && /^[\p{M}\u200c\u200d\udc00-\udfff]/u.test(text.slice(endIndex, endIndex + 1))) endIndex--;
  return endIndex;
}

interface ExcerptOptions {
  isLargeText: boolean;
  isLandscape: boolean;
}

/**
 * Shortens a text for a card. `hasMore` is true if the card needs a "read more" link. HTML tags count towards the
 * length.
 */
export function getExcerpt(text: string, { isLargeText, isLandscape }: ExcerptOptions) {
  const isMarkup = isHtml(text);
  const maxLength = isLargeText ? 500 : isMarkup ? 600 : 650;
  const isLong = text.length >= maxLength;
  const hasFullText = !isLong || (isMarkup && !isLargeText && isLandscape);
  return {
    text: isLong ? `${hasFullText ? text : text.slice(0, findExcerptEnd(text, maxLength))}...` : text,
    hasMore: isMarkup ? isLong : text.length >= 500,
  };
}
