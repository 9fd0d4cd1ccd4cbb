import { allProducts, findVariant, type Product, type Variant } from "../../content/shop/products";

export const toGlobalId = (type: string, id: number | string) => `gid://shopify/${type}/${id}`;
/** Returns the number at the end of a global id, which can be Base64-encoded. */
export const parseGlobalId = (id: string) => {
  const decoded = id.startsWith("gid:") ? id : Buffer.from(id, "base64").toString();
  return Number(/^gid:\/\/shopify\/\w+\/(\d+)$/.exec(decoded)?.[1]);
};

export const toMoney = (rupees: number) => ({ amount: rupees.toFixed(1), currencyCode: "INR" });

const toImage = (shopUrl: string, { id, drawing }: Product, colour: string) => ({
  id: toGlobalId("ProductImage", `${id}${[...colour].reduce((sum, letter) => sum + letter.charCodeAt(0), 0)}`),
  url: `${shopUrl}/goods/${drawing}/${colour}`,
  altText: null,
});

/**
 * GraphQL resolvers for products. Nested fields are functions: GraphQL only calls them if a query requests the field.
 */
export function createCatalogueResolvers(getShopUrl: () => string) {
  const toVariant = (product: Product, variant: Variant) => ({
    __typename: "ProductVariant",
    id: toGlobalId("ProductVariant", variant.id),
    title: variant.values.join(" / "),
    availableForSale: variant.stock !== 0,
    price: toMoney(variant.price),
    image: product.drawing && variant.colour ? toImage(getShopUrl(), product, variant.colour) : null,
    selectedOptions: Object.keys(product.options).map((name, i) => ({ name, value: variant.values[i] })),
    product: () => toProductResponse(product),
  });

  const toProductResponse = (product: Product) => ({
    id: toGlobalId("Product", product.id),
    title: product.title,
    description: product.description,
    productType: product.type,
    images: ({ first: maxCount = 0 }) => ({
      nodes: product.drawing
        ? product.colours.slice(0, maxCount).map((colour) => toImage(getShopUrl(), product, colour))
        : [],
    }),
    options: () =>
      Object.entries(product.options).map(([name, values], optionIndex) => ({
        id: toGlobalId("ProductOption", `${product.id}${optionIndex}`),
        name,
        optionValues: values.map((value, valueIndex) => ({
          id: toGlobalId("ProductOptionValue", `${product.id}${optionIndex}${valueIndex}`),
          name: value,
        })),
      })),
    variants: ({ first: maxCount = 0 }) => ({
      nodes: product.variants.slice(0, maxCount).map((variant) => toVariant(product, variant)),
    }),
  });

  return {
    products({ first: pageSize = 0, after: startCursor }: { first?: number; after?: string }) {
      const start = startCursor ? Number(startCursor) : 0;
      const end = Math.min(allProducts.length, start + pageSize);
      return {
        nodes: allProducts.slice(start, end).map(toProductResponse),
        pageInfo: { hasNextPage: end < allProducts.length, endCursor: String(end) },
      };
    },
    product({ id = "" }: { id?: string }) {
      const product = allProducts.find((item) => item.id === parseGlobalId(id));
      return product ? toProductResponse(product) : null;
    },
    variant(id: number) {
      const match = findVariant(id);
      return match ? toVariant(match.product, match.variant) : null;
    },
  };
}
