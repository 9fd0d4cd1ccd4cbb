import { getExcerpt } from "./getExcerpt";

const regular = { isLarge: false, isLandscape: false };
const large = { isLarge: true, isLandscape: false };
const letters = (count: number) => "x".repeat(count);
const markup = (count: number) => `<b>${letters(count - 7)}</b>`;

test.each([
  ["markup of 700 letters", markup(700), regular, 603, true],
  ["the same on a turned phone", markup(700), { ...regular, isLandscape: true }, 703, true],
  ["markup of 550", markup(550), regular, 550, false],
  ["the same in large text", markup(550), large, 503, true],
  ["550 letters without markup", letters(550), regular, 550, true],
  ["700 of them", letters(700), regular, 653, true],
  ["and 400", letters(400), large, 400, false],
])("%s", (_, text, place, length, hasMore) => {
  const excerpt = getExcerpt(text, place);
  expect([excerpt.text.length, excerpt.hasMore]).toEqual([length, hasMore]);
});

test.each([
  ["a link's tag", '<a href="https://example.com/a/long/way">', "on</a>"],
  ["an entity", "&amp;", "on"],
  ["a letter with its vowel", "कि", "on"],
])("a text that would end within %s ends before it", (_, whole, rest) => {
  const before = `<b>a</b>${letters(600 - 8 - 1)}`;
  expect(getExcerpt(`${before}${whole}${rest}`, regular).text).toBe(`${before}...`);
});
