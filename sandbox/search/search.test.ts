import { parseFilter } from "./parseFilter";
import { highlightMatches, splitWords } from "./words";

const record = { authors: ['Ann "Bo" Lee', "नूरिया बशीन"], sections: ["Health"], publishedDate: 500, language: "en" };

test.each([
  ["", true],
  ['authors:"नूरिया बशीन" AND sections:"health"', true],
  ['authors:"Ann \\"Bo\\" Lee" AND (publishedDate > 400 AND publishedDate < 600)', true],
  ['sections:"Health" AND publishedDate > 500', false],
  ["NOT language:hi AND (publishedDate < 1 OR publishedDate >= 500)", true],
])("the filter %s is read", (filter, fits) => {
  expect(parseFilter(filter)(record)).toBe(fits);
});

test.each(['authors:"x', 'authors:"x" AND', "publishedDate > soon", "(language:en", "language:en language:hi", "en"])(
  "the filter %s is refused",
  (filter) => expect(() => parseFilter(filter)).toThrow(SyntaxError),
);

test("spellings of a Hindi word find each other, and the part that was typed is marked", () => {
  expect(splitWords("ज़मीन गाँव")).toEqual(splitWords("जमीन गांव"));
  expect(highlightMatches("ज़मीन का काग़ज़", splitWords("जमी"), new Set(splitWords("जमीन"))).value).toBe(
    "<em>ज़मी</em>न का काग़ज़",
  );
});
