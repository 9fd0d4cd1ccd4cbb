import { graphql } from "graphql";

import { drawProduct, isDrawingName } from "../../content/shop/drawProduct";
import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type ServiceRequest, type Service } from "../../server/service";
import { createCartResolvers } from "./carts";
import { createCatalogueResolvers } from "./catalogue";
import { createInvoiceRoutes } from "./invoices";
import { schema } from "./schema";

const STOREFRONT_TOKEN = "0123456789abcdef0123456789abcdef";

function createRoutes(state: SandboxState) {
  const getShopUrl = () => state.settings.SHOPIFY_DOMAIN ?? "";
  const { products, product } = createCatalogueResolvers(getShopUrl);
  const rootValue = { products, product, ...createCartResolvers(getShopUrl) };

  return {
    ...createInvoiceRoutes(state),

    "POST /api/:version/graphql.json": async ({ headers, body }: ServiceRequest) => {
      if (headers["x-shopify-storefront-access-token"] !== STOREFRONT_TOKEN)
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

    "GET /goods/:thing/:colour": ({ params: { thing = "", colour = "" } }: ServiceRequest) =>
      isDrawingName(thing)
        ? new Response(drawProduct(thing, colour), { headers: { "content-type": "image/svg+xml" } })
        : new Response("No such picture\n", { status: 404 }),
  };
}

/** The service that runs the online shop: products, carts and invoices. */
export const storeService: Service = {
  name: "store",
  createSettings: (origin) => ({
    SHOPIFY_DOMAIN: origin,
    SHOPIFY_ACCESS_TOKEN: STOREFRONT_TOKEN,
    STORE_SUPPORT_EMAIL: "store@kestoria.example.com",
  }),
  createRoutes,
};
