import { getRowTemplate } from "./templateOptions";

test.each([
  ["AppStorySlider", "App Story Slider"],
  ["appstoryslider", "DEFAULT"],
  ["constructor", "DEFAULT"],
  ["", "DEFAULT"],
  [undefined, "DEFAULT"],
])("the layout %p uses the template %s", (layout, name) => {
  expect(getRowTemplate(layout).name).toBe(name);
});
