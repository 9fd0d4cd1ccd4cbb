import { getFocusPosition } from "./getFocusPosition";

test.each([
  ["as wide as the frame", [1600, 900], [300, 300], { left: "50%", top: "50%" }],
  ["square, its matter at the foot", [1000, 1000], [500, 900], { left: "50%", top: "100%" }],
  ["square, its matter a little high", [1000, 1000], [500, 400], { left: "50%", top: "27%" }],
  ["a panorama, its matter at the left", [3200, 900], [100, 450], { left: "0%", top: "50%" }],
] as const)("a picture %s", (_shape, [width, height], focus, place) => {
  expect(getFocusPosition({ width, height, "focus-point": focus })).toEqual(place);
});

test("a picture that tells nothing is shown from its middle", () => {
  expect([getFocusPosition(), getFocusPosition({ width: 10, height: 10 })]).toEqual(["center", "center"]);
});
