import { goods, findVariant, type Product, type Variant } from "../../content/shop/goods";

export const globalId = (type: string, id: number | string) => `gid://shopify/${type}/${id}`;
/** The platform takes its ids in Base64 as well. */
export const parseGlobalId = (id: string) => {
  const plain = id.startsWith("gid:") ? id : Buffer.from(id, "base64").toString();
  return Number(/^gid:\/\/shopify\/\w+\/(\d+)$/.exec(plain)?.[1]);
};

export const money = (rupees: number) => ({ amount: rupees.toFixed(1), currencyCode: "INR" });

const image = (origin: string, { id, thing }: Product, colour: string) => ({
  id: globalId("ProductImage", `${id}${[...colour].reduce((sum, letter) => sum + letter.charCodeAt(0), 0)}`),
  url: `${origin}/goods/${thing}/${colour}`,
  altText: null,
});

/** The records as a query reads them: what is long is a function, called when somebody asks. */
export function catalogue(origin: () => string) {
  const toVariant = (product: Product, variant: Variant) => ({
    __typename: "ProductVariant",
    id: globalId("ProductVariant", variant.id),
    title: variant.values.join(" / "),
    availableForSale: variant.left !== 0,
    price: money(variant.price),
    image: product.thing && variant.colour ? image(origin(), product, variant.colour) : null,
    selectedOptions: Object.keys(product.options).map((name, i) => ({ name, value: variant.values[i] })),
    product: () => toProduct(product),
  });

  const toProduct = (product: Product) => ({
    id: globalId("Product", product.id),
    title: product.title,
    description: product.description,
    productType: product.type,
    images: ({ first = 0 }) => ({
      nodes: product.thing ? product.colours.slice(0, first).map((colour) => image(origin(), product, colour)) : [],
    }),
    options: () =>
      Object.entries(product.options).map(([name, values], i) => ({
        id: globalId("ProductOption", `${product.id}${i}`),
        name,
        optionValues: values.map((value, k) => ({
          id: globalId("ProductOptionValue", `${product.id}${i}${k}`),
          name: value,
        })),
      })),
    variants: ({ first = 0 }) => ({ nodes: product.variants.slice(0, first).map((each) => toVariant(product, each)) }),
  });

  return {
    products({ first = 0, after }: { first?: number; after?: string }) {
      const start = after ? Number(after) : 0;
      const end = Math.min(goods.length, start + first);
      return {
        nodes: goods.slice(start, end).map(toProduct),
        pageInfo: { hasNextPage: end < goods.length, endCursor: String(end) },
      };
    },
    product({ id = "" }: { id?: string }) {
      const product = goods.find((each) => each.id === parseGlobalId(id));
      return product ? toProduct(product) : null;
    },
    variant(id: number) {
      const found = findVariant(id);
      return found ? toVariant(found.product, found.variant) : null;
    },
  };
}
