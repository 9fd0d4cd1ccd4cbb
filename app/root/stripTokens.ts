/** Removes gift tokens from route params and URLs, because anyone with a token can open the gifted story. */
export const stripTokens = (route: object | undefined): object =>
  JSON.parse(
    JSON.stringify(route ?? {}, (name, value) => {
      if (name === "token") return undefined;
      return typeof value === "string" ? value.replace(/^([a-z][a-z\d+.-]*:\/\/[^?#]*)[?#].*$/is, "$1") : value;
    }),
  );
