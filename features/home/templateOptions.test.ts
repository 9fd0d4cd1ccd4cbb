import { getTemplate } from "./templateOptions";

test.each([
  ["AppStorySlider", "App Story Slider"],
  ["appstoryslider", "DEFAULT"],
  ["constructor", "DEFAULT"],
  ["", "DEFAULT"],
  [undefined, "DEFAULT"],
])("the layout %p is drawn by %s", (layout, name) => {
  expect(getTemplate(layout).name).toBe(name);
});
