import type { ImageMetadata } from "../../data/records/story";

/**
 * Returns the `contentPosition` of a cropped image along one axis: "0%" shows the start of the image, "100%" its end.
 * Moves the focus point as close to the middle of the frame as possible. `focusPosition` is the position of the focus
 * point in the image, from 0 to 1. `visibleFraction` is the part of the image that fits into the frame.
 */
function getContentPositionPercent(focusPosition: number, visibleFraction: number) {
  if (visibleFraction >= 1) return "50%" as const;
  const contentPosition = (focusPosition - visibleFraction / 2) / (1 - visibleFraction);
  return `${Math.round(Math.min(1, Math.max(0, contentPosition)) * 100)}%` as const;
}

/** Returns the `contentPosition` for a cropped image, so that the focus point of the image stays visible. */
export function getFocusPosition(
  { width, height, "focus-point": focus }: ImageMetadata = {},
  frameAspectRatio = 16 / 9,
) {
  if (!width || !height || !focus) return "center";
  const aspectRatioRelativeToFrame = width / height / frameAspectRatio;
  return {
    left: getContentPositionPercent(focus[0] / width, 1 / aspectRatioRelativeToFrame),
    top: getContentPositionPercent(focus[1] / height, aspectRatioRelativeToFrame),
  };
}
