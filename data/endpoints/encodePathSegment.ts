export type PathValue = string | number;

function tryDecode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/**
 * Encodes a value as a single path segment. Decodes it first, because values from links are already encoded. Throws for
 * "", "." and "..", which would change the path.
 */
export function encodePathSegment(value: PathValue): string {
  const text = tryDecode(String(value));
  if (["", ".", ".."].includes(text)) throw new Error("Invalid path segment");
  // "@", "+" and ":" are valid in a path.
  return encodeURIComponent(text).replace(/%(40|2B|3A)/g, decodeURIComponent);
}

/** Creates a template tag that builds URLs and encodes each value as a path segment. */
export const createUrlBuilder =
  (base: string) =>
  (path: TemplateStringsArray, ...values: readonly PathValue[]) =>
    base + String.raw({ raw: path }, ...values.map(encodePathSegment));
