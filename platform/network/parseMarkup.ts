type ParserConstructor = new () => { parse(markup: string): Document };

const overwrittenGlobals = ["Node", "Comment", "Document", "Element", "Text", "JSDOMParser"] as const;

let Parser: ParserConstructor | undefined;

/** Loads the parser, then restores the globals that it overwrites. */
function loadParser(): ParserConstructor {
  const savedGlobals = overwrittenGlobals.map(
    (name) => [name, Object.getOwnPropertyDescriptor(globalThis, name)] as const,
  );
  try {
    // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import would overwrite the globals before they are saved
    return require("@mozilla/readability/JSDOMParser");
  } finally {
    for (const [name, descriptor] of savedGlobals)
      if (descriptor) Object.defineProperty(globalThis, name, descriptor);
      else Reflect.deleteProperty(globalThis, name);
  }
}

/** Parses well-formed markup into a DOM document, without running its scripts or loading its images. */
export function parseMarkup(markup: string): Document {
  Parser ??= loadParser();
  return new Parser().parse(markup);
}
