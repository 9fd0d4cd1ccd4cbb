/** A gifted story's token opens it for whoever holds it: by itself, or in the address that led there. */
export const stripTokens = (route: object | undefined): object =>
  JSON.parse(
    JSON.stringify(route ?? {}, (name, value) => {
      if (name === "token") return undefined;
      return typeof value === "string" ? value.replace(/^([a-z][a-z\d+.-]*:\/\/[^?#]*)[?#].*$/is, "$1") : value;
    }),
  );
