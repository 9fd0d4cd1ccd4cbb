type Parser = new () => { parse(markup: string): Document };

const names = ["Node", "Comment", "Document", "Element", "Text", "JSDOMParser"] as const;

let parser: Parser | undefined;

/** The parser puts names of its own in place of those that everybody shares. */
function loadParser(): Parser {
  const before = names.map((name) => [name, Object.getOwnPropertyDescriptor(globalThis, name)] as const);
  try {
    // eslint-disable-next-line @typescript-eslint/no-require-imports -- it must run between the two steps
    return require("@mozilla/readability/JSDOMParser");
  } finally {
    for (const [name, descriptor] of before)
      if (descriptor) Object.defineProperty(globalThis, name, descriptor);
      else Reflect.deleteProperty(globalThis, name);
  }
}

/** Well-formed markup as a document that can be searched. Nothing in it is run or loaded. */
export function parseMarkup(markup: string): Document {
  parser ??= loadParser();
  return new parser().parse(markup);
}
