/*
 * Plays the part of an external login page. GET shows the test users and a form for any other
 * account; POST turns the choice into a provider token and sends the browser back to the app with
 * it. The forms have no `action`, so they post to the page's own URL and its query string, which
 * the redirect needs, is still there.
 */
import { lookUp } from "../../data/utilities/lookUp";
import { content } from "../content";
import type { SandboxState } from "../sandboxState";
import { redirectToApp, externalPage, escapeHtml } from "../server/externalPage";
import { toText, type ServiceRequest, type Service } from "../server/service";

const providerNames = { google: "Google", facebook: "Facebook", apple: "Apple" };

const createLoginPage = (body: string) => externalPage("Sign in", body);

/** Login pages of Google, Facebook and Apple. */
const createRoutes = ({ accounts }: SandboxState) => ({
  "GET /:provider": ({ params, query }: ServiceRequest) => {
    const name = lookUp(providerNames, params.provider);
    if (!name) return new Response("No such provider\n", { status: 404 });
    if (!query.client_id || !query.redirect_uri)
      return new Response("client_id and redirect_uri are required\n", { status: 400 });
    // Each button submits the user's email as `reader`, which the POST route looks up. Names and
    // emails are escaped because they go straight into markup.
    const buttons = content.testUsers.map(
      (user) =>
        `<button name="reader" value="${escapeHtml(user.email)}">${escapeHtml(user.name)}<small>${escapeHtml(user.email)}</small></button>`,
    );
    return createLoginPage(`<h1>Sign in with ${name}</h1>
<p>This test page stands in for ${name}. Choose an account to continue to Kestoria.</p>
<form method="post">${buttons.join("")}</form>
<form method="post">
  <input name="name" placeholder="Name" aria-label="Name" required>
  <input name="email" type="email" placeholder="Email address" aria-label="E-mail address" required>
  <label><input type="checkbox" name="verified" checked> Email verified by ${name}</label>
  <button>Continue with this account</button>
</form>
<form method="post"><button name="cancel" value="yes">Cancel</button></form>`);
  },

  "POST /:provider": ({ params, query, body }: ServiceRequest) => {
    const provider = params.provider ?? "";
    const form = new URLSearchParams(toText(body));
    // Must come before the token is made, so that a cancelled login leaves none behind.
    if (form.has("cancel")) return redirectToApp(query, { error: "access_denied" });
    // A form filled in by hand has no `reader`, so no test user is found and the typed name and
    // email are used instead.
    const testUser = content.testUsers.find(({ email }) => email === form.get("reader"));
    const name = testUser?.name ?? form.get("name") ?? "";
    const email = testUser?.email ?? form.get("email") ?? "";
    // An Apple token carries no name; the name goes into the redirect below. A browser doesn't
    // send an unticked checkbox, so the presence of `verified` is enough to tell.
    const token = accounts.createProviderToken({
      provider,
      name: provider === "apple" ? "" : name,
      email,
      isVerified: Boolean(testUser) || form.has("verified"),
    });
    // The first word is the given name and the rest is the family name: "Ana Maria Silva" gives
    // "Ana" and "Maria Silva".
    const [firstName = "", ...lastNames] = name.split(" ");
    return redirectToApp(query, {
      token,
      ...(provider === "apple" && { given_name: firstName, family_name: lastNames.join(" ") }),
    });
  },
});

const createGoogleClientId = (project: string) =>
  `${project}-0123456789abcdef0123456789sample.apps.googleusercontent.com`;

/** Imitates the login services of Google, Facebook and Apple. */
export const signInService: Service = {
  name: "signIn",
  createSettings: (origin) => ({
    SIGN_IN_BASE_URL: origin,
    GOOGLE_WEB_CLIENT_ID: createGoogleClientId("100000000001"),
    GOOGLE_IOS_CLIENT_ID: createGoogleClientId("100000000001"),
    FACEBOOK_APP_ID: "1000000000000001",
    APPLE_SERVICE_ID: "com.kestoria.sample",
  }),
  createRoutes,
};
