import { getTemplate } from "./templateOptions";

test.each([
  ["AppStorySlider", "App Story Slider"],
  ["appstoryslider", "DEFAULT"],
  ["constructor", "DEFAULT"],
  ["", "DEFAULT"],
  [undefined, "DEFAULT"],
])("the layout %p uses the template %s", (layout, name) => {
  expect(getTemplate(layout).name).toBe(name);
});
