/** The scheme, host and port of an address, or "" when it has none. */
export function originOf(address: string | undefined): string {
  try {
    return new URL(address ?? "").origin;
  } catch {
    return "";
  }
}
