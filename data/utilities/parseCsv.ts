const delimiters = [",", "\t", ";", "|"];

/** Returns the most frequent delimiter of the first line. */
function detectDelimiter(text: string) {
  const [line = ""] = text.replace(/"[^"]*"/g, "").split(/[\r\n]/, 1);
  const count = (delimiter: string) => line.split(delimiter).length;
  return delimiters.reduce((best, next) => (count(next) > count(best) ? next : best));
}

/** Parses CSV. Quoted cells may contain delimiters, line breaks, and quotes, which are doubled. */
export function parseCsv(text: string): string[][] {
  const delimiter = detectDelimiter(text);
  const cells = new RegExp(`([\\n${delimiter}])(?:"((?:[^"]|"")*)"|([^\\n${delimiter}]*))`, "g");
  const lines = text.replace(/\r\n?/g, "\n").replace(/\n+$/, "");
  const rows: string[][] = [];
  for (const [, before, quoted, plain = ""] of `\n${lines}`.matchAll(cells)) {
    if (before === "\n") rows.push([]);
    rows.at(-1)?.push(quoted?.replaceAll('""', '"') ?? plain);
  }
  return rows;
}
