import type { AxiosRequestConfig } from "axios";

import type { CartAnswer, StoreCheckout, StorePicture, StoreProduct, StoreVariant } from "../../data/records/shop";

interface Money {
  amount: string;
  currencyCode: string;
}
interface List<Node> {
  nodes: readonly Node[];
}
interface Picture {
  id: string | null;
  url: string;
}
interface Variant {
  id: string;
  title: string;
  availableForSale: boolean;
  price: Money;
  image: Picture | null;
  selectedOptions: StoreVariant["selectedOptions"];
}
interface Product extends Pick<StoreProduct, "id" | "title" | "description" | "productType"> {
  images: List<Picture>;
  options: readonly { id: string; name: string; optionValues: readonly { name: string }[] }[];
  variants: List<Variant>;
}
interface Cart {
  id: string;
  checkoutUrl: string;
  cost: { subtotalAmount: Money; totalAmount: Money };
  lines: List<{ id: string; quantity: number; merchandise: Variant & { product: { title: string } } }>;
}
interface Changed {
  cart: Cart | null;
  userErrors: readonly { message: string }[];
  warnings: readonly { message: string }[];
}

const variantFields = `fragment VariantFields on ProductVariant {
  id title availableForSale
  price { amount currencyCode }
  image { id url(transform: { maxWidth: 900 }) }
  selectedOptions { name value }
}`;
const productFields = `fragment ProductFields on Product {
  id title description productType
  images(first: 20) { nodes { id url(transform: { maxWidth: 900 }) } }
  options { id name optionValues { name } }
  variants(first: 100) { nodes { ...VariantFields } }
}
${variantFields}`;
const cartFields = `fragment CartFields on Cart {
  id checkoutUrl
  cost { subtotalAmount { amount currencyCode } totalAmount { amount currencyCode } }
  lines(first: 250) { nodes { id quantity merchandise { ... on ProductVariant { ...VariantFields product { title } } } } }
}
${variantFields}`;
const changed = `{ cart { ...CartFields } userErrors { message } warnings { message } }`;

const pictureOf = ({ id, url }: Picture): StorePicture => ({ id: id ?? url, src: url });
const variantOf = ({ availableForSale, image, price, id, title, selectedOptions }: Variant): StoreVariant => ({
  id,
  title,
  available: availableForSale,
  price,
  image: image ? pictureOf(image) : undefined,
  selectedOptions,
});
const productOf = ({ images, options, variants, ...product }: Product): StoreProduct => ({
  ...product,
  images: images.nodes.map(pictureOf),
  options: options.map(({ id, name, optionValues }) => ({
    id,
    name,
    values: optionValues.map((each) => ({ value: each.name })),
  })),
  variants: variants.nodes.map(variantOf),
});
const checkoutOf = ({ id, checkoutUrl, cost, lines }: Cart): StoreCheckout => ({
  id,
  webUrl: checkoutUrl,
  subtotalPrice: cost.subtotalAmount,
  totalPrice: cost.totalAmount,
  currencyCode: cost.totalAmount.currencyCode,
  lineItems: lines.nodes.map(({ merchandise, ...line }) => ({
    id: line.id,
    quantity: line.quantity,
    title: merchandise.product.title,
    variant: variantOf(merchandise),
  })),
});

const cartAnswer = ({ cart, userErrors, warnings }: Changed): CartAnswer => ({
  cart: cart && checkoutOf(cart),
  message: [...userErrors, ...warnings][0]?.message ?? "",
  isRefused: userErrors.length > 0,
});

interface Question {
  payload: { operationName: string; query: string; variables: object };
  httpConfig: AxiosRequestConfig;
}

/** The storefront refuses with a status that says all went well. */
function read<Data>(body: string, of: (data: Data) => unknown, status = 200): unknown {
  if (status > 299) return body;
  const { data, errors } = JSON.parse(body) as { data?: Data; errors?: readonly { message: string }[] };
  if (errors || !data) throw new Error(); // its words are not for readers
  return of(data);
}

const ask = <Data>(query: string, variables: object, of: (data: Data) => unknown): Question => ({
  payload: { operationName: /(?:query|mutation) (\w+)/.exec(query)?.[1] ?? "", query, variables },
  httpConfig: { transformResponse: (body: string, _, status) => read(body, of, status) },
});

export const PRODUCTS_PAGE = 50;

type Change = (variables: object) => Question;
const change =
  (name: string, parameters: string, call: string): Change =>
  (variables) =>
    ask<{ answer: Changed }>(
      `mutation ${name}(${parameters}) { answer: ${call} ${changed} }\n${cartFields}`,
      variables,
      ({ answer }) => cartAnswer(answer),
    );

/** All that the app asks the merch store's storefront. */
export const storefront = {
  products: (page: number, after: string | null) =>
    ask<{ products: List<Product> & { pageInfo: { hasNextPage: boolean; endCursor: string | null } } }>(
      `query Products($first: Int!, $after: String) {
  products(first: $first, after: $after) { nodes { ...ProductFields } pageInfo { hasNextPage endCursor } }
}
${productFields}`,
      { first: PRODUCTS_PAGE, after },
      ({ products: { nodes, pageInfo } }) => ({
        items: nodes.map(productOf),
        next_page: pageInfo.hasNextPage ? page + 1 : null,
        cursor: pageInfo.endCursor,
      }),
    ),

  product: (id: string) =>
    ask<{ product: Product | null }>(
      `query Product($id: ID!) { product(id: $id) { ...ProductFields } }\n${productFields}`,
      { id },
      ({ product }) => product && productOf(product),
    ),

  cart: (id: string) =>
    ask<{ cart: Cart | null }>(
      `query Cart($id: ID!) { cart(id: $id) { ...CartFields } }\n${cartFields}`,
      { id },
      ({ cart }) => cartAnswer({ cart, userErrors: [], warnings: [] }),
    ),

  createCart: change("CreateCart", "$lines: [CartLineInput!]", "cartCreate(input: { lines: $lines })"),
  addLines: change("AddLines", "$id: ID!, $lines: [CartLineInput!]!", "cartLinesAdd(cartId: $id, lines: $lines)"),
  updateLines: change(
    "UpdateLines",
    "$id: ID!, $lines: [CartLineUpdateInput!]!",
    "cartLinesUpdate(cartId: $id, lines: $lines)",
  ),
  removeLines: change("RemoveLines", "$id: ID!, $lines: [ID!]!", "cartLinesRemove(cartId: $id, lineIds: $lines)"),
  /** In place of the last one: carts collect whatever is added. */
  replaceAddress: change(
    "ReplaceAddress",
    "$id: ID!, $address: CartDeliveryAddressInput!",
    "cartDeliveryAddressesReplace(cartId: $id, addresses: [{ selected: true, address: { deliveryAddress: $address } }])",
  ),
};
