import type { ImageMetadata } from "../../data/records/story";

/** How far along its free way a picture lies in a frame, so that the focus comes as near to the middle as it can. */
function getOffsetPercent(focus: number, visible: number) {
  if (visible >= 1) return "50%" as const;
  const place = (focus - visible / 2) / (1 - visible);
  return `${Math.round(Math.min(1, Math.max(0, place)) * 100)}%` as const;
}

/** Where a picture lies in a frame that it fills, so that what matters in it is seen. */
export function getFocusPosition({ width, height, "focus-point": focus }: ImageMetadata = {}, aspectRatio = 16 / 9) {
  if (!width || !height || !focus) return "center";
  const wider = width / height / aspectRatio;
  return { left: getOffsetPercent(focus[0] / width, 1 / wider), top: getOffsetPercent(focus[1] / height, wider) };
}
