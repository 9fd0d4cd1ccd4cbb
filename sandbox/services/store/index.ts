import { graphql } from "graphql";

import { draw, isThing } from "../../content/shop/draw";
import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type Call, type Service } from "../../server/service";
import { carts } from "./carts";
import { catalogue } from "./catalogue";
import { invoices } from "./invoices";
import { schema } from "./schema";

const TOKEN = "0123456789abcdef0123456789abcdef";

function createRoutes(state: SandboxState) {
  const origin = () => state.settings.SHOPIFY_DOMAIN ?? "";
  const { products, product } = catalogue(origin);
  const rootValue = { products, product, ...carts(origin) };

  return {
    ...invoices(state),

    "POST /api/:version/graphql.json": async ({ headers, body }: Call) => {
      if (headers["x-shopify-storefront-access-token"] !== TOKEN)
        return Response.json({ errors: [{ message: "", extensions: { code: "UNAUTHORIZED" } }] }, { status: 401 });
      const { query, variables, operationName } = toPlainObject(body);
      const result = await graphql({
        schema,
        rootValue,
        source: toText(query),
        variableValues: toPlainObject(variables),
        operationName: toText(operationName) || undefined,
      });
      return Response.json(result);
    },

    "GET /goods/:thing/:colour": ({ params: { thing = "", colour = "" } }: Call) =>
      isThing(thing)
        ? new Response(draw(thing, colour), { headers: { "content-type": "image/svg+xml" } })
        : new Response("No such picture\n", { status: 404 }),
  };
}

/** The merch store: its goods, carts and invoices. */
export const store: Service = {
  name: "store",
  settings: (origin) => ({
    SHOPIFY_DOMAIN: origin,
    SHOPIFY_ACCESS_TOKEN: TOKEN,
    STORE_SUPPORT_EMAIL: "store@kestoria.example.com",
  }),
  createRoutes,
};
