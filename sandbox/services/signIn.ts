import { lookUp } from "../../data/utilities/lookUp";
import { content } from "../content";
import type { SandboxState } from "../sandboxState";
import { redirectToApp, externalPage, escapeHtml } from "../server/externalPage";
import { toText, type Call, type Service } from "../server/service";

const providers = { google: "Google", facebook: "Facebook", apple: "Apple" };

const page = (body: string) => externalPage("Sign in", body);

/** Google, Facebook and Apple, as far as the app has to do with them: pages on which readers say who they are. */
const createRoutes = ({ accounts }: SandboxState) => ({
  "GET /:provider": ({ params, query }: Call) => {
    const name = lookUp(providers, params.provider);
    if (!name) return new Response("No such provider\n", { status: 404 });
    if (!query.client_id || !query.redirect_uri)
      return new Response("A client id and a redirect address are needed\n", { status: 400 });
    const readers = content.readers.map(
      (reader) =>
        `<button name="reader" value="${escapeHtml(reader.email)}">${escapeHtml(reader.name)}<small>${escapeHtml(reader.email)}</small></button>`,
    );
    return page(`<h1>Sign in with ${name}</h1>
<p>This test page stands in for ${name}. Choose an account to continue to Kestoria.</p>
<form method="post">${readers.join("")}</form>
<form method="post">
  <input name="name" placeholder="Name" aria-label="Name" required>
  <input name="email" type="email" placeholder="Email address" aria-label="E-mail address" required>
  <label><input type="checkbox" name="verified" checked> Email verified by ${name}</label>
  <button>Continue with this account</button>
</form>
<form method="post"><button name="cancel" value="yes">Cancel</button></form>`);
  },

  "POST /:provider": ({ params, query, body }: Call) => {
    const provider = params.provider ?? "";
    const given = new URLSearchParams(toText(body));
    if (given.has("cancel")) return redirectToApp(query, { error: "access_denied" });
    const known = content.readers.find(({ email }) => email === given.get("reader"));
    const name = known?.name ?? given.get("name") ?? "";
    const email = known?.email ?? given.get("email") ?? "";
    const token = accounts.createProviderToken({
      provider,
      name: provider === "apple" ? "" : name,
      email,
      isVerified: Boolean(known) || given.has("verified"),
    });
    const [first = "", ...rest] = name.split(" ");
    return redirectToApp(query, {
      token,
      ...(provider === "apple" && { given_name: first, family_name: rest.join(" ") }),
    });
  },
});

const google = (project: string) => `${project}-0123456789abcdef0123456789sample.apps.googleusercontent.com`;

export const signIn: Service = {
  name: "signIn",
  settings: (origin) => ({
    SIGN_IN_BASE_URL: origin,
    GOOGLE_WEB_CLIENT_ID: google("100000000001"),
    GOOGLE_IOS_CLIENT_ID: google("100000000001"),
    FACEBOOK_APP_ID: "1000000000000001",
    APPLE_SERVICE_ID: "com.kestoria.sample",
  }),
  createRoutes,
};
