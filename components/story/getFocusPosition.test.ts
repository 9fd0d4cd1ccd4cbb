import { getFocusPosition } from "./getFocusPosition";

test.each([
  ["with the frame's aspect ratio", [1600, 900], [300, 300], { left: "50%", top: "50%" }],
  ["that is square, with the focus at the bottom", [1000, 1000], [500, 900], { left: "50%", top: "100%" }],
  ["that is square, with the focus above the middle", [1000, 1000], [500, 400], { left: "50%", top: "27%" }],
  ["that is a panorama, with the focus at the left", [3200, 900], [100, 450], { left: "0%", top: "50%" }],
] as const)("positions an image %s", (_, [width, height], focus, position) => {
  expect(getFocusPosition({ width, height, "focus-point": focus })).toEqual(position);
});

test("centres an image without a size or a focus point", () => {
  expect([getFocusPosition(), getFocusPosition({ width: 10, height: 10 })]).toEqual(["center", "center"]);
});
