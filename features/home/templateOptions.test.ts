import { templateFor } from "./templateOptions";

test.each([
  ["AppStorySlider", "App Story Slider"],
  ["appstoryslider", "DEFAULT"],
  ["constructor", "DEFAULT"],
  ["", "DEFAULT"],
  [undefined, "DEFAULT"],
])("the layout %p is drawn by %s", (layout, name) => {
  expect(templateFor(layout).name).toBe(name);
});
