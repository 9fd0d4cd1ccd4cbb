import { htmlResponse } from "./responses";
import type { ServiceRequest } from "./service";

export const escapeHtml = (value: string) => value.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

const pageStyle = `
  :root { color-scheme: light dark; font: 16px/1.5 system-ui, sans-serif; accent-color: #3e63dd }
  body { max-width: 24rem; margin: 0 auto; padding: 2rem 1.25rem; display: grid; gap: 1.25rem }
  h1 { margin: 0; font-size: 1.4rem } p { margin: 0; opacity: .75 } form { display: grid; gap: .6rem } strong { font-size: 1.8rem }
  button, input { font: inherit; min-height: 2.9rem; padding: .4rem .9rem; border: 1px solid #8886; border-radius: .5rem; background: none; color: inherit }
  button { text-align: start; cursor: pointer } button small { display: block; opacity: .7 } label { display: flex; gap: .5rem; align-items: center }
  input[type=checkbox] { min-height: 0 }
`;

/**
 * Creates the response with an external page, such as a login or payment page. The page returns a result to the app.
 */
export const externalPage = (title: string, body: string) => htmlResponse({ title, style: pageStyle, body });

const toScriptLiteral = (value: unknown) => JSON.stringify(value).replace(/</g, "\\u003c");

/**
 * Sends a login or payment result to the app. On phones, redirects to the app's URL. In browsers, posts the result to
 * the window that opened this page.
 */
export function redirectToApp(
  { redirect_uri: redirectUri = "", state = "" }: ServiceRequest["query"],
  result: Record<string, string>,
) {
  const query = `?${new URLSearchParams({ ...result, state })}`;
  const redirectUrl = `${redirectUri}${query}`;
  if (!/^https?:/.test(redirectUri)) return new Response(null, { status: 302, headers: { location: redirectUrl } });
  return externalPage(
    "Back to the app",
    `<script>
if (opener) opener.postMessage(${toScriptLiteral(query)}, ${toScriptLiteral(new URL(redirectUri).origin)})
else location.replace(${toScriptLiteral(redirectUrl)})
</script>`,
  );
}
