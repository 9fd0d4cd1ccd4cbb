/** Creates an error response in the format that most services use. */
export const errorResponse = (status: number, message: string) => Response.json({ message }, { status });

interface HtmlPage {
  title: string;
  style: string;
  /** HTML. */
  body: string;
  language?: "en" | "hi";
  /**
   * The status is 200 if this is missing.
   */
  status?: number;
}

/**
 * The title, style and body go into the markup unchanged, so text that contains `<` or `&` has to
 * be escaped before it is passed in.
 */
export const htmlResponse = ({ title, style, body, language = "en", status }: HtmlPage) =>
  new Response(
    `<!doctype html><html lang="${language}"><head><meta charset="utf-8"/>
<meta name="viewport" content="width=device-width"/><title>${title}</title>
<style>${style}</style></head><body>${body}</body></html>`,
    { status, headers: { "content-type": "text/html; charset=utf-8" } },
  );

/**
 * A function rather than a constant, because the body of a `Response` can only be read once.
 */
export const notFoundPage = () =>
  htmlResponse({
    title: "Nothing here",
    style: ":root { color-scheme: light dark; font: 17px/1.6 Georgia, serif } body { padding: 1rem }",
    body: "<h1>Page not found</h1><p>This page has been removed, or it never existed.</p>",
    status: 404,
  });
