import { getStoryListTitle } from "./getStoryListTitle";

const story = {
  id: "a",
  tags: [
    { name: "Rivers", slug: "rivers" },
    { name: "Water", slug: "water" },
  ],
  sections: [
    { id: 1, name: "Politics" },
    { id: 2, name: "environment", "display-name": "Environment" },
  ],
};

test.each([
  [{ type: "tag", tagSlug: "water", tagName: "Drinking water" }, "Drinking water"],
  [{ type: "tag", tagSlug: "water" }, "Water"],
  [{ type: "section", sectionId: "2" }, "Environment"],
  [{ type: "section", sectionId: "9" }, "Politics"],
  [{}, ""],
])("the title for %j is %s", (params, title) => {
  expect(getStoryListTitle(params, story)).toBe(title);
});
