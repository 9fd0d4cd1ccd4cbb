/*
 * Provides the shop's sample catalogue and the lookup from a variant id to its product. Each entry
 * passes through createSimpleProduct or createShirt, which give it options and at least one
 * variant, so readers can treat all products alike. The entries cover the awkward cases on purpose
 * of their data: limited stock, sold out, absent combinations, and no image or type. Everything is
 * computed at load time and then shared by all callers.
 */
import { merchandise } from "../../../data/config/outlet";
import type { DrawingName } from "./drawProduct";

/**
 * The unit that has a price and a stock. A product has neither, so even a simple one needs a
 * variant.
 */
export interface Variant {
  id: number;
  /** One value for each of the product's options, in the same order. */
  values: readonly string[];
  /** In rupees. */
  price: number;
  /** Unlimited if undefined. */
  stock?: number;
  colour?: string;
}

export interface Product {
  id: number;
  title: string;
  description: string;
  type: string;
  /**
   * Absent for a product without an image, so check it before drawing.
   */
  drawing?: DrawingName;
  /** Colours of the product's images. */
  colours: readonly string[];
  options: Readonly<Record<string, readonly string[]>>;
  /**
   * For shirts this can be shorter than the product of all option values, because unavailable
   * pairs are left out.
   */
  variants: readonly Variant[];
}

/** Title that the shop's platform gives to the variant of a product without options. */
export const DEFAULT_VARIANT = "Default Title";

type ProductDetails = Pick<Product, "title" | "description"> & Partial<Pick<Product, "type" | "drawing" | "colours">>;
/**
 * Flat input with both ids side by side; createSimpleProduct moves variantId, price and stock down
 * into the variant.
 */
interface SimpleProduct extends ProductDetails {
  productId: number;
  variantId: number;
  price: number;
  stock?: number;
}

/**
 * Pulls out the fields that need a new place or a default and passes on the rest unchanged. That
 * includes extra fields of a spread argument, so the named products also carry the name from the
 * configuration, although Product doesn't declare it.
 */
const createSimpleProduct = ({
  productId,
  variantId,
  price,
  stock,
  colours = [],
  type = "",
  ...rest
}: SimpleProduct): Product => ({
  ...rest,
  id: productId,
  type,
  colours,
  options: { Title: [DEFAULT_VARIANT] },
  variants: [{ id: variantId, values: [DEFAULT_VARIANT], price, stock, colour: colours[0] }],
});

/**
 * Takes the configuration as a parameter and destructures it, so a key that is renamed there fails
 * to compile here. Title repeats the configured name, while price, stock and description are set
 * here.
 */
const createNamedProducts = ({
  mug,
  soapSet,
  soapAndMugBox,
  toteBag,
  soapMugAndToteBox,
  flask,
}: typeof merchandise) => [
  createSimpleProduct({
    ...mug,
    title: mug.name,
    type: "Mugs & Flasks",
    drawing: "mug",
    colours: ["vermilion", "indigo"],
    price: 349,
    description: "Holds 330 ml of tea, and an opinion. Stoneware, made in Khurja; it may go into the dishwasher.",
  }),
  createSimpleProduct({
    ...flask,
    title: flask.name,
    type: "Mugs & Flasks",
    drawing: "flask",
    colours: ["teal"],
    price: 899,
    stock: 3,
    description: "Steel with two walls, 500 ml. Keeps chai hot from the first edition to the last.",
  }),
  createSimpleProduct({
    ...soapSet,
    title: soapSet.name,
    type: "Gift Boxes",
    drawing: "soap",
    colours: ["sea"],
    price: 299,
    description: "Three bars from a women’s cooperative near Wardha: neem, vetiver and lemongrass.",
  }),
  createSimpleProduct({
    ...soapAndMugBox,
    title: soapAndMugBox.name,
    type: "Gift Boxes",
    drawing: "box",
    colours: ["marigold"],
    price: 599,
    description: "The mug and the three soaps in a box that needs no wrapping paper.",
  }),
  createSimpleProduct({
    ...soapMugAndToteBox,
    title: soapMugAndToteBox.name,
    type: "Gift Boxes",
    drawing: "box",
    colours: ["vermilion"],
    price: 949,
    stock: 0,
    description: "The whole desk in one parcel: mug, soaps and tote bag.",
  }),
  createSimpleProduct({
    ...toteBag,
    title: toteBag.name,
    type: "Bags",
    drawing: "tote",
    colours: ["sand"],
    price: 449,
    description: "Heavy cotton, with room for a week of newspapers and the vegetables that were wrapped in one.",
  }),
];

/**
 * Used both for the variants and for the Size option. The order is part of the variant ids, so a
 * new size belongs at the end; in front it would shift all of them.
 */
const sizes = ["S", "M", "L", "XL"];
interface Shirt {
  id: number;
  title: string;
  description: string;
  /**
   * The key is the label for customers and the value the name of a drawing colour. Labels also
   * form the keys of stock and unavailableCombinations, so renaming one means changing those too.
   */
  colours: Readonly<Record<string, string>>;
  price: number;
  /** Combinations that aren't available, such as "L / Red". */
  unavailableCombinations?: readonly string[];
  stock?: Readonly<Record<string, number>>;
}

/**
 * Expands one shirt into variants in three steps: pair sizes with colours, compute id, price and
 * stock, then drop what isn't available. The filter has to come last, because the ids depend on
 * the position in the full list.
 */
function createShirt({
  id,
  title,
  description,
  colours,
  price,
  unavailableCombinations = [],
  stock = {},
}: Shirt): Product {
  // Two colours give eight pairs: S / Marigold is 0, S / Green is 1, and XL / Green is 7.
  const combinations = sizes.flatMap((size) =>
    Object.entries(colours).map(([name, colour]) => ({ size, name, colour })),
  );
  // For id 7410025600202 the last three digits give 202 * 100 = 20200, so XL / Green gets
  // 41250036020207 and costs 649 + 50 = 699. Products whose ids end in the same three digits would
  // share variant ids. A combination that isn't in stock reads as undefined, which means
  // unlimited.
  const variants = combinations
    .map(({ size, name, colour }, index) => ({
      id: 41_250_036_000_000 + (id % 1000) * 100 + index,
      values: [size, name],
      price: size === "XL" ? price + 50 : price,
      stock: stock[`${size} / ${name}`],
      colour,
    }))
    .filter(({ values }) => !unavailableCombinations.includes(values.join(" / ")));
  // The product's colours are the drawing names, while the Colour option shows the labels; both
  // keep the same order.
  return {
    id,
    title,
    description,
    type: "T-Shirts",
    drawing: "shirt",
    colours: Object.values(colours),
    options: { Size: sizes, Colour: Object.keys(colours) },
    variants,
  };
}

const shirts = [
  createShirt({
    id: 7410025600201,
    title: "Ask Again T-Shirt",
    description: "For everybody who was told that the press conference is over. Organic cotton, regular fit.",
    colours: { Black: "night", Red: "vermilion", Blue: "indigo" },
    price: 699,
    unavailableCombinations: ["L / Red"],
    stock: { "M / Black": 3, "XL / Blue": 0 },
  }),
  createShirt({
    id: 7410025600202,
    title: "Velmoran Forever T-Shirt",
    description: "The word that we get called most often, worn with pride.",
    colours: { Marigold: "marigold", Green: "teal" },
    price: 649,
  }),
  createShirt({
    id: 7410025600203,
    title: "Off the Record T-Shirt",
    description: "Says nothing, on the front or on the back.",
    colours: { Plum: "plum" },
    price: 599,
    stock: { "S / Plum": 0 },
  }),
];

/**
 * Prints take their ids from the position, so a title inserted in the middle gives all later ones
 * a new id. The 24 titles use 301 to 324 as the last digits, and a hundred and first would collide
 * with the notebook at 401.
 */
const printTitles =
  "Monsoon Street,River Delta,Tea Garden,Night Train,Salt Pan,Lighthouse,Bus Stand,Kite Roof,Paddy Field,Old Press,Harbour Crane,Snow Pass,Book Bazaar,Mango Shade,Ferry Ghat,Signal Box,Potter’s Yard,Cinema Queue,Coal Road,Spice Lane,Stepwell,Wrestling Pit,Radio Room,Last Bench".split(
    ",",
  );
/**
 * Eight colours and four prices repeat together, so a colour has one price: the sixth print is
 * denim at 399 + 1 * 50 = 449, and so are the later denim ones.
 */
const printColours = ["indigo", "vermilion", "teal", "marigold", "plum", "denim", "brick", "sea"];

/** Many similar products, so that the list has several pages. */
const prints = printTitles.map((printTitle, i) =>
  createSimpleProduct({
    productId: 7410025600301 + i,
    variantId: 41250036000301 + i,
    title: `${printTitle} Print`,
    type: "Prints",
    drawing: "print",
    colours: [printColours[i % printColours.length] ?? "indigo"],
    price: 399 + (i % 4) * 50,
    stock: i === 5 ? 0 : undefined,
    description: `“${printTitle}” from our picture desk, in four inks on paper of 250 grams, 30 by 40 centimetres.`,
  }),
);

/** Products without a type, an image or a description. */
const incompleteProducts = [
  createSimpleProduct({
    productId: 7410025600401,
    variantId: 41250036000401,
    title: "Reporter’s Notebook",
    drawing: "notebook",
    colours: ["brick"],
    price: 199,
    description: "Ninety-six ruled pages that fit a back pocket.",
  }),
  createSimpleProduct({
    productId: 7410025600402,
    variantId: 41250036000402,
    title: "Surprise From the Storeroom",
    price: 99,
    description: "",
  }),
];

/**
 * Display order for readers that don't sort: 3 shirts, 6 named products, 24 prints and 2
 * incomplete ones, 35 in all.
 */
export const allProducts: readonly Product[] = [
  ...shirts,
  ...createNamedProducts(merchandise),
  ...prints,
  ...incompleteProducts,
];

/**
 * Expects a variant id; a product id finds nothing unless a variant happens to have the same
 * number. A sold-out variant is still returned, so the caller has to look at stock.
 */
export const findVariant = (id: number) => {
  // A plain scan is enough for a list of this size, and it needs no index that must be kept in
  // step with the products.
  for (const product of allProducts) {
    const variant = product.variants.find((item) => item.id === id);
    if (variant) return { product, variant };
  }
  return undefined;
};
