/*
 * Finds the sandbox's pictures by name in the generated list and prepares their size and focus for
 * the metadata of a story. An unknown name throws.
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

export function picture(name: PictureName): Picture {
  // Only own keys count, so an inherited name such as "toString" isn't taken for a picture.
  const found = Object.hasOwn(pictures, name) ? pictures[name] : undefined;
  if (!found) throw new Error(`No picture is called "${name}". The names are in sandbox/pictures/catalogue.ts.`);
  // Rebuilds the focus as a pair, because JSON arrays have no fixed length in TypeScript. A
  // missing coordinate becomes 0.
  return { ...found, focus: [found.focus[0] ?? 0, found.focus[1] ?? 0] };
}

export function imageMetadata({ width, height, focus }: Picture) {
  return { width, height, "focus-point": focus };
}

/** The credit of a picture that names nobody. */
export const drawnBy = { en: "Illustration: Kestoria", hi: "चित्रांकन: Kestoria" };
