const delimiters = [",", "\t", ";", "|"];

/** Returns the most frequent delimiter of the first line. */
function detectDelimiter(text: string) {
  const [line = ""] = text.replace(/"[^"]*"/g, "").split(/[\r\n]/, 1);
  const count = (delimiter: string) => line.split(delimiter).length;
  return delimiters.reduce((best, next) => (count(next) > count(best) ? next : best));
}

/** Parses CSV. Quoted cells may contain delimiters, line breaks, and quotes written as `""`. */
export function parseCsv(text: string): string[][] {
  const delimiter = detectDelimiter(text);
  const cellPattern = new RegExp(`([\\n${delimiter}])(?:"((?:[^"]|"")*)"|([^\\n${delimiter}]*))`, "g");
  const trimmedText = text.replace(/\r\n?/g, "\n").replace(/\n+$/, "");
  const rows: string[][] = [];
  for (const [, separator, quotedCell, plainCell = ""] of `\n${trimmedText}`.matchAll(cellPattern)) {
    if (separator === "\n") rows.push([]);
    rows.at(-1)?.push(quotedCell?.replaceAll('""', '"') ?? plainCell);
  }
  return rows;
}
