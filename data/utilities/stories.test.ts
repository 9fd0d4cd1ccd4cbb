import { checkIfStoryIsPublic } from "./stories";

test.each([
  [undefined, false],
  ["subscription", false],
  ["login", false],
  ["public", true],
  [null, true],
])("a story with access %p is public: %p", (access, isPublic) => {
  expect(checkIfStoryIsPublic({ story: { access } })).toBe(isPublic);
});
