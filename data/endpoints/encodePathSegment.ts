export type PathValue = string | number;

function tryDecode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/**
 * A value from outside as exactly one segment of a path. Links hand segments on as they came, so it is decoded
 * once; what would lead elsewhere ("", ".", "..") is refused.
 */
export function encodePathSegment(value: PathValue): string {
  const text = tryDecode(String(value));
  if (["", ".", ".."].includes(text)) throw new Error("This address is not valid");
  return encodeURIComponent(text).replace(/%(40|2B|3A)/g, decodeURIComponent);
}

/** Builds addresses under a base: every value put in becomes one path segment. */
export const createUrlBuilder =
  (base: string) =>
  (path: TemplateStringsArray, ...values: readonly PathValue[]) =>
    base + String.raw({ raw: path }, ...values.map(encodePathSegment));
