import { getExcerpt } from "./getExcerpt";

const regular = { isLarge: false, isLandscape: false };
const large = { isLarge: true, isLandscape: false };
const letters = (count: number) => "x".repeat(count);
const markup = (count: number) => `<b>${letters(count - 7)}</b>`;

test.each([
  ["markup of 700 letters", markup(700), regular, 603, true],
  ["markup of 700 letters in landscape", markup(700), { ...regular, isLandscape: true }, 703, true],
  ["markup of 550 letters", markup(550), regular, 550, false],
  ["markup of 550 letters in large text", markup(550), large, 503, true],
  ["550 letters of plain text", letters(550), regular, 550, true],
  ["700 letters of plain text", letters(700), regular, 653, true],
  ["400 letters in large text", letters(400), large, 400, false],
])("shortens %s", (_, text, options, length, hasMore) => {
  const excerpt = getExcerpt(text, options);
  expect([excerpt.text.length, excerpt.hasMore]).toEqual([length, hasMore]);
});

test.each([
  ["a link's tag", '<a href="https://example.com/a/long/way">', "on</a>"],
  ["an entity", "&amp;", "on"],
  ["a letter with a vowel sign", "कि", "on"],
])("cuts the text before %s, not within it", (_, whole, rest) => {
  const before = `<b>a</b>${letters(600 - 8 - 1)}`;
  expect(getExcerpt(`${before}${whole}${rest}`, regular).text).toBe(`${before}...`);
});
