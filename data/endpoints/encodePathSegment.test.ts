import { createUrlBuilder } from "./encodePathSegment";

const buildApiUrl = createUrlBuilder("https://site.test/api/");

test.each([
  [123, "123"],
  ["../../users/delete", "..%2F..%2Fusers%2Fdelete"],
  ["..%2F..%2Fusers", "..%2F..%2Fusers"],
  ["a%2520b", "a%2520b"],
  ["reader+news@mail.test", "reader+news@mail.test"],
  ["12:30?x=1#y", "12:30%3Fx%3D1%23y"],
  ["100%", "100%25"],
  ["constructor", "constructor"],
])("encodes %s as one segment", (value, segment) => {
  expect(buildApiUrl`stories/${value}/end`).toBe(`https://site.test/api/stories/${segment}/end`);
});

test.each(["", ".", "..", "%2e%2E"])("throws for %s", (value) => {
  expect(() => buildApiUrl`story/bookmark/${value}`).toThrow();
});
