const delimiters = [",", "\t", ";", "|"];

/** Whatever parts the first line most often parts them all. */
function detectDelimiter(text: string) {
  const [line = ""] = text.replace(/"[^"]*"/g, "").split(/[\r\n]/, 1);
  const count = (delimiter: string) => line.split(delimiter).length;
  return delimiters.reduce((best, next) => (count(next) > count(best) ? next : best));
}

/** Reads a table written as text. Cells in quotes may hold delimiters, line ends, and quotes, which stand twice there. */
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
