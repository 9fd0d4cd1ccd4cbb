/*
 * Looks up pictures in the generated catalogue by name and converts their details to the fields
 * that stories and collections use.
 */
import pictures from "../../pictures/pictures.json";

export type PictureName = keyof typeof pictures;

export interface Picture {
  key: string;
  width: number;
  height: number;
  focus: readonly [number, number];
  alt: { en: string; hi: string };
}

export function getPicture(name: PictureName): Picture {
  // Checks own properties only, so that an inherited name such as "toString" isn't taken for a
  // picture.
  const match = Object.hasOwn(pictures, name) ? pictures[name] : undefined;
  if (!match) throw new Error(`No picture is called "${name}". The names are in sandbox/pictures/catalogue.ts.`);
  // Copies the entry and makes the focus exactly two numbers, with 0 for a missing one.
  return { ...match, focus: [match.focus[0] ?? 0, match.focus[1] ?? 0] };
}

export function toImageMetadata({ width, height, focus }: Picture) {
  return { width, height, "focus-point": focus };
}

export const defaultCredit = { en: "Illustration: Kestoria", hi: "चित्रांकन: Kestoria" };
