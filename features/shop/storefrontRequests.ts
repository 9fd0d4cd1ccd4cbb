import type { AxiosRequestConfig } from "axios";

import type { CartResult, StoreCheckout, StoreImage, StoreProduct, StoreVariant } from "../../data/records/shop";

interface Money {
  amount: string;
  currencyCode: string;
}
interface List<Node> {
  nodes: readonly Node[];
}
interface StorefrontImage {
  id: string | null;
  url: string;
}
interface Variant {
  id: string;
  title: string;
  availableForSale: boolean;
  price: Money;
  image: StorefrontImage | null;
  /** Option values that define this variant, such as the size "M". */
  selectedOptions: StoreVariant["selectedOptions"];
}
interface Product extends Pick<StoreProduct, "id" | "title" | "description" | "productType"> {
  images: List<StorefrontImage>;
  options: readonly { id: string; name: string; optionValues: readonly { name: string }[] }[];
  variants: List<Variant>;
}
interface Cart {
  id: string;
  checkoutUrl: string;
  cost: { subtotalAmount: Money; totalAmount: Money };
  lines: List<{ id: string; quantity: number; merchandise: Variant & { product: { title: string } } }>;
}
/** Response to a request that changes the cart. */
interface CartResponse {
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
const cartResponseFields = `{ cart { ...CartFields } userErrors { message } warnings { message } }`;

const toImage = ({ id, url }: StorefrontImage): StoreImage => ({ id: id ?? url, src: url });
const toVariant = ({ availableForSale, image, price, id, title, selectedOptions }: Variant): StoreVariant => ({
  id,
  title,
  available: availableForSale,
  price,
  image: image ? toImage(image) : undefined,
  selectedOptions,
});
const toProduct = ({ images, options, variants, ...product }: Product): StoreProduct => ({
  ...product,
  images: images.nodes.map(toImage),
  options: options.map(({ id, name, optionValues }) => ({
    id,
    name,
    values: optionValues.map((optionValue) => ({ value: optionValue.name })),
  })),
  variants: variants.nodes.map(toVariant),
});
const toAppCart = ({ id, checkoutUrl, cost, lines }: Cart): StoreCheckout => ({
  id,
  webUrl: checkoutUrl,
  subtotalPrice: cost.subtotalAmount,
  totalPrice: cost.totalAmount,
  currencyCode: cost.totalAmount.currencyCode,
  lineItems: lines.nodes.map(({ merchandise, ...line }) => ({
    id: line.id,
    quantity: line.quantity,
    title: merchandise.product.title,
    variant: toVariant(merchandise),
  })),
});

const toCartResult = ({ cart, userErrors, warnings }: CartResponse): CartResult => ({
  cart: cart && toAppCart(cart),
  message: [...userErrors, ...warnings][0]?.message ?? "",
  isRejected: userErrors.length > 0,
});

interface StorefrontRequest {
  payload: { operationName: string; query: string; variables: object };
  httpConfig: AxiosRequestConfig;
}

/** The storefront returns errors with status 200. */
function parseResponse<Data>(body: string, convertData: (data: Data) => unknown, status = 200): unknown {
  if (status > 299) return body;
  const { data, errors } = JSON.parse(body) as { data?: Data; errors?: readonly { message: string }[] };
  if (errors || !data) throw new Error(); // don't show the storefront's messages: they are for developers
  return convertData(data);
}

const createRequest = <Data>(
  query: string,
  variables: object,
  convertData: (data: Data) => unknown,
): StorefrontRequest => ({
  payload: { operationName: /(?:query|mutation) (\w+)/.exec(query)?.[1] ?? "", query, variables },
  httpConfig: { transformResponse: (body: string, _, status) => parseResponse(body, convertData, status) },
});

export const PRODUCTS_PER_PAGE = 50;

type CartRequestFactory = (variables: object) => StorefrontRequest;
/**
 * Defines a mutation that changes a cart and returns the result. Each mutation has a field of its own for the result.
 * The GraphQL alias `answer` renames that field, so that all responses have the same format.
 */
const defineCartMutation =
  (name: string, parameters: string, fieldWithArguments: string): CartRequestFactory =>
  (variables) =>
    createRequest<{ answer: CartResponse }>(
      `mutation ${name}(${parameters}) { answer: ${fieldWithArguments} ${cartResponseFields} }\n${cartFields}`,
      variables,
      ({ answer }) => toCartResult(answer),
    );

/** Creates the GraphQL requests to the shop's storefront, but doesn't send them. */
export const storefrontRequests = {
  /** Requests the page of products that starts after `cursor`. `page` only serves to calculate `next_page`. */
  fetchProducts: (page: number, cursor: string | null) =>
    createRequest<{ products: List<Product> & { pageInfo: { hasNextPage: boolean; endCursor: string | null } } }>(
      `query Products($first: Int!, $after: String) {
  products(first: $first, after: $after) { nodes { ...ProductFields } pageInfo { hasNextPage endCursor } }
}
${productFields}`,
      { first: PRODUCTS_PER_PAGE, after: cursor },
      ({ products: { nodes, pageInfo } }) => ({
        items: nodes.map(toProduct),
        next_page: pageInfo.hasNextPage ? page + 1 : null,
        cursor: pageInfo.endCursor,
      }),
    ),

  fetchProduct: (id: string) =>
    createRequest<{ product: Product | null }>(
      `query Product($id: ID!) { product(id: $id) { ...ProductFields } }\n${productFields}`,
      { id },
      ({ product }) => product && toProduct(product),
    ),

  fetchCart: (id: string) =>
    createRequest<{ cart: Cart | null }>(
      `query Cart($id: ID!) { cart(id: $id) { ...CartFields } }\n${cartFields}`,
      { id },
      ({ cart }) => toCartResult({ cart, userErrors: [], warnings: [] }),
    ),

  createCart: defineCartMutation("CreateCart", "$lines: [CartLineInput!]", "cartCreate(input: { lines: $lines })"),
  addLines: defineCartMutation(
    "AddLines",
    "$id: ID!, $lines: [CartLineInput!]!",
    "cartLinesAdd(cartId: $id, lines: $lines)",
  ),
  updateLines: defineCartMutation(
    "UpdateLines",
    "$id: ID!, $lines: [CartLineUpdateInput!]!",
    "cartLinesUpdate(cartId: $id, lines: $lines)",
  ),
  removeLines: defineCartMutation(
    "RemoveLines",
    "$id: ID!, $lines: [ID!]!",
    "cartLinesRemove(cartId: $id, lineIds: $lines)",
  ),
  /** Replaces the delivery address. Adding an address would leave the previous ones in the cart. */
  replaceAddress: defineCartMutation(
    "ReplaceAddress",
    "$id: ID!, $address: CartDeliveryAddressInput!",
    "cartDeliveryAddressesReplace(cartId: $id, addresses: [{ selected: true, address: { deliveryAddress: $address } }])",
  ),
};
