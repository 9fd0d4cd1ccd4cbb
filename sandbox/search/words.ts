/**
 * Letters as a search compares them: without capitals and accents, without the dot below that many leave out (जमीन,
 * ज़मीन), and with one sign for the nasal that is written in two ways (गांव, गाँव).
 */
export const normalizeText = (text: string) =>
  text
    .normalize("NFD")
    .toLowerCase()
    .replaceAll("\u0901", "\u0902")
    .replace(/[\u0300-\u036f\u093c]/g, "");

const word = /[\p{L}\p{M}\p{N}]+/gu;

export const splitWords = (text: string) => normalizeText(text).match(word) ?? [];

const graphemes = new Intl.Segmenter("hi");

/** Where the part of a word ends that somebody has typed; the whole word where it was typed with a slip. */
function typedPart(text: string, typed: readonly string[]) {
  const whole = normalizeText(text);
  const begun = typed.filter((each) => whole.startsWith(each)).sort((a, b) => b.length - a.length)[0];
  if (begun === undefined) return text;
  let part = "";
  for (const { segment } of graphemes.segment(text)) {
    if (normalizeText(part).length >= begun.length) break;
    part += segment;
  }
  return part;
}

/** The text with its matches marked as the index service marks them. */
export function highlightMatches(text: string, typed: readonly string[], matched: ReadonlySet<string>) {
  let found = false;
  const value = text.replace(word, (each) => {
    if (!matched.has(normalizeText(each))) return each;
    found = true;
    const part = typedPart(each, typed);
    return `<em>${part}</em>${each.slice(part.length)}`;
  });
  return { value, matchLevel: found ? "full" : "none", matchedWords: found ? typed : [] };
}
