const parseVersion = (version: string) => version.split(".").map((part) => parseInt(part, 10) || 0);

/** Compares only the major, minor and patch numbers. */
export function isNewerVersion(publishedVersion: string, installedVersion: string) {
  const [publishedNumbers, installedNumbers] = [parseVersion(publishedVersion), parseVersion(installedVersion)];
  const differingIndex = [0, 1, 2].find((i) => (publishedNumbers[i] ?? 0) !== (installedNumbers[i] ?? 0));
  return (
    differingIndex !== undefined && (publishedNumbers[differingIndex] ?? 0) > (installedNumbers[differingIndex] ?? 0)
  );
}
