/** The scheme, host and port of an address, or "" when it has none. */
export function getOrigin(url: string | undefined): string {
  try {
    return new URL(url ?? "").origin;
  } catch {
    return "";
  }
}
