/** Attributes that a filter can match (strings) or compare (numbers). */
export type FilterableRecord = Readonly<Record<string, string | number | readonly string[]>>;
type Filter = (record: FilterableRecord) => boolean;

const tokenPattern = /\s*(?:(?<text>"(?:[^"\\]|\\.)*")|(?<operator>[<>]=?|!=|[=():])|(?<word>[^\s"<>=!():]+))/y;

function tokenize(expression: string) {
  const tokens: string[] = [];
  const text = expression.trimEnd();
  tokenPattern.lastIndex = 0;
  while (tokenPattern.lastIndex < text.length) {
    const position = tokenPattern.lastIndex;
    const match = tokenPattern.exec(text);
    if (!match) throw new SyntaxError(`filters: Unexpected token at col ${position}`);
    tokens.push(match[0].trim());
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

const unquote = (text: string) => (text.startsWith('"') ? text.slice(1, -1).replace(/\\(.)/g, "$1") : text);

/** Parses the filter syntax of the search service: `authors:"A B" AND (publishedDate > 1 OR NOT language:hi)`. */
export function parseFilter(expression: string): Filter {
  const tokens = tokenize(expression);
  const fail = (): never => {
    throw new SyntaxError(`filters: Unexpected token ${tokens[0] ?? "end of expression"}`);
  };
  const takeToken = () => tokens.shift() ?? fail();
  /** If the next token is the expected one, removes it and returns true. Otherwise returns false. */
  const takeIfNext = (expected: string) => tokens[0] === expected && Boolean(tokens.shift());

  function parseCondition(): Filter {
    if (takeIfNext("NOT")) {
      const filterToNegate = parseCondition();
      return (record) => !filterToNegate(record);
    }
    if (takeIfNext("(")) {
      const innerFilter = parseOr();
      return takeIfNext(")") ? innerFilter : fail();
    }
    const fieldName = unquote(takeToken());
    if (takeIfNext(":")) {
      const expectedValue = unquote(takeToken()).toLowerCase();
      return (record) => [record[fieldName] ?? []].flat().some((item) => String(item).toLowerCase() === expectedValue);
    }
    const compare = comparisons[tokens[0] ?? ""] ?? fail();
    tokens.shift();
    const comparedNumber = Number(tokens[0] ?? fail());
    if (Number.isNaN(comparedNumber)) fail();
    tokens.shift();
    return (record) => typeof record[fieldName] === "number" && compare(record[fieldName], comparedNumber);
  }
  function parseOperands(
    parseOperand: () => Filter,
    operator: string,
    matchesFilters: (filters: Filter[], record: FilterableRecord) => boolean,
  ): Filter {
    const filters = [parseOperand()];
    while (takeIfNext(operator)) filters.push(parseOperand());
    return (record) => matchesFilters(filters, record);
  }
  const parseAnd = () =>
    parseOperands(parseCondition, "AND", (filters, record) => filters.every((filter) => filter(record)));
  const parseOr = () => parseOperands(parseAnd, "OR", (filters, record) => filters.some((filter) => filter(record)));

  if (!tokens.length) return () => true;
  const filter = parseOr();
  return tokens.length ? fail() : filter;
}
