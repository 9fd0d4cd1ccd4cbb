/** A refusal as most services give it. */
export const refused = (status: number, message: string) => Response.json({ message }, { status });

interface Page {
  title: string;
  style: string;
  /** Markup. */
  body: string;
  language?: "en" | "hi";
}

/** A page of the web that a service shows. */
export const webPage = ({ title, style, body, language = "en" }: Page) =>
  new Response(
    `<!doctype html><html lang="${language}"><head><meta charset="utf-8"/>
<meta name="viewport" content="width=device-width"/><title>${title}</title>
<style>${style}</style></head><body>${body}</body></html>`,
    { headers: { "content-type": "text/html; charset=utf-8" } },
  );
