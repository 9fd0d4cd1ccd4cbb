const parseVersion = (version: string) => version.split(".").map((part) => parseInt(part, 10) || 0);

/** Compares major, minor and patch numbers. */
export function isNewerVersion(published: string, installed: string) {
  const [theirs, ours] = [parseVersion(published), parseVersion(installed)];
  const differing = [0, 1, 2].find((i) => (theirs[i] ?? 0) !== (ours[i] ?? 0));
  return differing !== undefined && (theirs[differing] ?? 0) > (ours[differing] ?? 0);
}
