import type { ImageMetadata } from "../../data/records/story";

/**
 * Returns the `contentPosition` of a cropped image along one axis: "0%" shows the start of the image, "100%" its end.
 * The focus point is then as close to the middle of the frame as possible.
 */
function getContentPositionPercent(focusFraction: number, visibleFraction: number) {
  if (visibleFraction >= 1) return "50%" as const;
  const offset = (focusFraction - visibleFraction / 2) / (1 - visibleFraction);
  return `${Math.round(Math.min(1, Math.max(0, offset)) * 100)}%` as const;
}

/** Returns the `contentPosition` for a cropped image, so that the focus point of the image stays visible. */
export function getFocusPosition(
  { width, height, "focus-point": focus }: ImageMetadata = {},
  frameAspectRatio = 16 / 9,
) {
  if (!width || !height || !focus) return "center";
  const relativeAspectRatio = width / height / frameAspectRatio;
  return {
    left: getContentPositionPercent(focus[0] / width, 1 / relativeAspectRatio),
    top: getContentPositionPercent(focus[1] / height, relativeAspectRatio),
  };
}
