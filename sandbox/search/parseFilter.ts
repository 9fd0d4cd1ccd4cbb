/** What a record offers to filters: names to choose by, and numbers to compare. */
export type Filterable = Readonly<Record<string, string | number | readonly string[]>>;
type Filter = (record: Filterable) => boolean;

const token = /\s*(?:(?<text>"(?:[^"\\]|\\.)*")|(?<sign>[<>]=?|!=|[=():])|(?<word>[^\s"<>=!():]+))/y;

function tokenize(expression: string) {
  const tokens: string[] = [];
  const text = expression.trimEnd();
  token.lastIndex = 0;
  while (token.lastIndex < text.length) {
    const at = token.lastIndex;
    const found = token.exec(text);
    if (!found) throw new SyntaxError(`filters: Unexpected token at col ${at}`);
    tokens.push(found[0].trim());
  }
  return tokens;
}

const comparisons: Readonly<Record<string, (a: number, b: number) => boolean>> = {
  "<": (a, b) => a < b,
  "<=": (a, b) => a <= b,
  "=": (a, b) => a === b,
  "!=": (a, b) => a !== b,
  ">": (a, b) => a > b,
  ">=": (a, b) => a >= b,
};

const unquoted = (text: string) => (text.startsWith('"') ? text.slice(1, -1).replace(/\\(.)/g, "$1") : text);

/** Reads the service's filter language: `authors:"A B" AND (publishedDate > 1 OR NOT language:hi)`. */
export function parseFilter(expression: string): Filter {
  const tokens = tokenize(expression);
  const fail = (): never => {
    throw new SyntaxError(`filters: Unexpected token ${tokens[0] ?? "end of expression"}`);
  };
  const next = () => tokens.shift() ?? fail();
  const take = (expected: string) => tokens[0] === expected && Boolean(tokens.shift());

  function condition(): Filter {
    if (take("NOT")) {
      const denied = condition();
      return (record) => !denied(record);
    }
    if (take("(")) {
      const inner = parseOr();
      return take(")") ? inner : fail();
    }
    const name = unquoted(next());
    if (take(":")) {
      const value = unquoted(next()).toLowerCase();
      return (record) => [record[name] ?? []].flat().some((each) => String(each).toLowerCase() === value);
    }
    const compare = comparisons[tokens[0] ?? ""] ?? fail();
    tokens.shift();
    const limit = Number(tokens[0] ?? fail());
    if (Number.isNaN(limit)) fail();
    tokens.shift();
    return (record) => typeof record[name] === "number" && compare(record[name], limit);
  }
  function joined(part: () => Filter, word: string, holds: (filters: Filter[], record: Filterable) => boolean): Filter {
    const filters = [part()];
    while (take(word)) filters.push(part());
    return (record) => holds(filters, record);
  }
  const parseAnd = () => joined(condition, "AND", (filters, record) => filters.every((filter) => filter(record)));
  const parseOr = () => joined(parseAnd, "OR", (filters, record) => filters.some((filter) => filter(record)));

  if (!tokens.length) return () => true;
  const filter = parseOr();
  return tokens.length ? fail() : filter;
}
