/**
 * Removes differences that the search ignores: capitals, accents, the dot below Hindi letters (जमीन, ज़मीन), and the
 * two signs for nasal vowels (गांव, गाँव).
 */
export const normalizeText = (text: string) =>
  text
    .normalize("NFD")
    .toLowerCase()
    .replaceAll("\u0901", "\u0902")
    .replace(/[\u0300-\u036f\u093c]/g, "");

const wordPattern = /[\p{L}\p{M}\p{N}]+/gu;

export const splitWords = (text: string) => normalizeText(text).match(wordPattern) ?? [];

const graphemeSegmenter = new Intl.Segmenter("hi");

/** Returns the part of a matching word that the user has typed, or the whole word if they made a typo. */
function getTypedPart(word: string, typedWords: readonly string[]) {
  const normalizedWord = normalizeText(word);
  const prefix = typedWords
    .filter((typedWord) => normalizedWord.startsWith(typedWord))
    .sort((a, b) => b.length - a.length)[0];
  if (prefix === undefined) return word;
  let typedPart = "";
  for (const { segment } of graphemeSegmenter.segment(word)) {
    if (normalizeText(typedPart).length >= prefix.length) break;
    typedPart += segment;
  }
  return typedPart;
}

/**
 * Marks the matches in a text with `<em>`, and returns it in the format of the search service. `typedWords` come from
 * the search field, and `matchedWords` from the stories: for example, "elec" and "election".
 */
export function highlightMatches(text: string, typedWords: readonly string[], matchedWords: ReadonlySet<string>) {
  let hasMatch = false;
  const value = text.replace(wordPattern, (word) => {
    if (!matchedWords.has(normalizeText(word))) return word;
    hasMatch = true;
    const typedPart = getTypedPart(word, typedWords);
    return `<em>${typedPart}</em>${word.slice(typedPart.length)}`;
  });
  return { value, matchLevel: hasMatch ? "full" : "none", matchedWords: hasMatch ? typedWords : [] };
}
