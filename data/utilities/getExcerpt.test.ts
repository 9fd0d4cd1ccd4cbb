import { getExcerpt } from "./getExcerpt";

const defaultOptions = { isLargeText: false, isLandscape: false };
const largeTextOptions = { isLargeText: true, isLandscape: false };
const createText = (count: number) => "x".repeat(count);
const createMarkup = (count: number) => `<b>${createText(count - 7)}</b>`;

test.each([
  ["markup of 700 letters", createMarkup(700), defaultOptions, 603, true],
  ["markup of 700 letters in landscape", createMarkup(700), { ...defaultOptions, isLandscape: true }, 703, true],
  ["markup of 550 letters", createMarkup(550), defaultOptions, 550, false],
  ["markup of 550 letters in large text", createMarkup(550), largeTextOptions, 503, true],
  ["550 letters of plain text", createText(550), defaultOptions, 550, true],
  ["700 letters of plain text", createText(700), defaultOptions, 653, true],
  ["400 letters in large text", createText(400), largeTextOptions, 400, false],
])("shortens %s", (_, text, options, length, hasMore) => {
  const excerpt = getExcerpt(text, options);
  expect([excerpt.text.length, excerpt.hasMore]).toEqual([length, hasMore]);
});

test.each([
  ["a link's tag", '<a href="https://example.com/a/long/way">', "on</a>"],
  ["an entity", "&amp;", "on"],
  ["a letter with a vowel sign", "कि", "on"],
])("cuts the text before %s, not within it", (_, indivisibleText, textAfter) => {
  const textBefore = `<b>a</b>${createText(600 - 8 - 1)}`;
  expect(getExcerpt(`${textBefore}${indivisibleText}${textAfter}`, defaultOptions).text).toBe(`${textBefore}...`);
});
