/*
 * Checks the filter parser and the word functions with plain values, without a server or the
 * stories. The filter cases cover both results on one record, and syntax errors.
 */
import { parseFilter } from "./parseFilter";
import { highlightMatches, splitWords } from "./words";

/**
 * The date sits on the limits that the filters test: 500 fails `> 500` but passes `>= 500`.
 */
const record = { authors: ['Ann "Bo" Lee', "नूरिया बशीन"], sections: ["Health"], publishedDate: 500, language: "en" };

test.each([
  ["", true],
  ['authors:"नूरिया बशीन" AND sections:"health"', true],
  ['authors:"Ann \\"Bo\\" Lee" AND (publishedDate > 400 AND publishedDate < 600)', true],
  ['sections:"Health" AND publishedDate > 500', false],
  ["NOT language:hi AND (publishedDate < 1 OR publishedDate >= 500)", true],
])("applies the filter %s", (filter, isMatch) => {
  expect(parseFilter(filter)(record)).toBe(isMatch);
});

test.each(['authors:"x', 'authors:"x" AND', "publishedDate > soon", "(language:en", "language:en language:hi", "en"])(
  "rejects the filter %s",
  (filter) => expect(() => parseFilter(filter)).toThrow(SyntaxError),
);

test("finds all spellings of a Hindi word, and highlights the typed part", () => {
  expect(splitWords("ज़मीन गाँव")).toEqual(splitWords("जमीन गांव"));
  // "जमी" is typed without the dot, yet the marked part keeps the dot of the original text.
  expect(highlightMatches("ज़मीन का काग़ज़", splitWords("जमी"), new Set(splitWords("जमीन"))).value).toBe(
    "<em>ज़मी</em>न का काग़ज़",
  );
});
