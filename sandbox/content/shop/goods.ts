/*
 * Holds the store's sample goods as one flat list and finds a variant in it by id. Two helpers
 * bring all goods into the same shape: single makes a product with exactly one variant, and shirt
 * makes one variant for each available pair of size and colour. Prints are generated from a list
 * of places. The lists are built once when the module loads, and findVariant searches the joined
 * result.
 */
import { merchandise } from "../../../data/config/outlet";
import type { Thing } from "./draw";

export interface Variant {
  id: number;
  /** One value for each of the product's options, in the same order. */
  values: readonly string[];
  /** In rupees. */
  price: number;
  /** Unlimited if undefined. */
  stock?: number;
  /**
   * Name of an ink such as "teal", not the label that a customer reads; that label is in values.
   */
  colour?: string;
}

export interface Product {
  id: number;
  title: string;
  description: string;
  type: string;
  thing?: Thing;
  /** Colours of the product's images. */
  colours: readonly string[];
  /**
   * Maps an option's name to its possible values. The order of the keys matters, because a
   * variant's values follow it: Size first, then Colour.
   */
  options: Readonly<Record<string, readonly string[]>>;
  variants: readonly Variant[];
}

/** Title that the store gives to the only variant of a product without options. */
export const DEFAULT_VARIANT = "Default Title";

/**
 * What a caller writes by hand. Type and colours may be left out because single fills in "" and an
 * empty list; thing simply stays absent.
 */
type Description = Pick<Product, "title" | "description"> & Partial<Pick<Product, "type" | "thing" | "colours">>;
interface Single extends Description {
  productId: number;
  variantId: number;
  price: number;
  stock?: number;
}

/**
 * Even a product without a choice gets one option, Title, with one value, so that code which reads
 * options and variants needs no special case. The variant takes the first colour: the mug lists
 * vermilion and indigo but its variant is vermilion. Without colours it is undefined.
 */
const single = ({ productId, variantId, price, stock, colours = [], type = "", ...rest }: Single): Product => ({
  ...rest,
  id: productId,
  type,
  colours,
  options: { Title: [DEFAULT_VARIANT] },
  variants: [{ id: variantId, values: [DEFAULT_VARIANT], price, stock, colour: colours[0] }],
});

/**
 * The product and variant ids come from the shop configuration through the spread, so they agree
 * with whatever else reads it. The spread stands first so that the fields written here win. Stock
 * shows three cases: left out for unlimited, 3 for the flask and 0 for the largest box, which is
 * sold out.
 */
const namedGoods = ({ mug, soapSet, soapAndMugBox, toteBag, soapMugAndToteBox, flask }: typeof merchandise) => [
  single({
    ...mug,
    title: mug.name,
    type: "Mugs & Flasks",
    thing: "mug",
    colours: ["vermilion", "indigo"],
    price: 349,
    description: "Holds 330 ml of tea, and an opinion. Stoneware, made in Khurja; it may go into the dishwasher.",
  }),
  single({
    ...flask,
    title: flask.name,
    type: "Mugs & Flasks",
    thing: "flask",
    colours: ["teal"],
    price: 899,
    stock: 3,
    description: "Steel with two walls, 500 ml. Keeps chai hot from the first edition to the last.",
  }),
  single({
    ...soapSet,
    title: soapSet.name,
    type: "Gift Boxes",
    thing: "soap",
    colours: ["sea"],
    price: 299,
    description: "Three bars from a women’s cooperative near Wardha: neem, vetiver and lemongrass.",
  }),
  single({
    ...soapAndMugBox,
    title: soapAndMugBox.name,
    type: "Gift Boxes",
    thing: "box",
    colours: ["marigold"],
    price: 599,
    description: "The mug and the three soaps in a box that needs no wrapping paper.",
  }),
  single({
    ...soapMugAndToteBox,
    title: soapMugAndToteBox.name,
    type: "Gift Boxes",
    thing: "box",
    colours: ["vermilion"],
    price: 949,
    stock: 0,
    description: "The whole desk in one parcel: mug, soaps and tote bag.",
  }),
  single({
    ...toteBag,
    title: toteBag.name,
    type: "Bags",
    thing: "tote",
    colours: ["sand"],
    price: 449,
    description: "Heavy cotton, with room for a week of newspapers and the vegetables that were wrapped in one.",
  }),
];

const sizes = ["S", "M", "L", "XL"];
interface Shirt {
  id: number;
  title: string;
  description: string;
  /**
   * Label to ink name, such as Red to "vermilion". The order of the entries decides the variant
   * ids.
   */
  colours: Readonly<Record<string, string>>;
  price: number;
  /** Combinations that aren't available, such as "L / Red". */
  missing?: readonly string[];
  stock?: Readonly<Record<string, number>>;
}

/**
 * A missing combination and a stock of 0 are different things. The first has no variant at all,
 * while the second has one that can be found but is sold out.
 */
function shirt({ id, title, description, colours, price, missing = [], stock = {} }: Shirt): Product {
  // Size is the outer loop: S / Black, S / Red, S / Blue, then M / Black, and so on.
  const pairs = sizes.flatMap((size) => Object.entries(colours).map(([name, colour]) => ({ size, name, colour })));
  // The id uses the index from before the filter, so removing a combination leaves a gap instead
  // of renumbering the rest. For product 7410025600201 the base is 41250036020100; L / Red would
  // be 107, and L / Blue keeps 108. Each product has room for 100 combinations before its ids
  // reach those of the next. Keys in stock and missing must match "size / colour" exactly; a
  // misspelt one has no effect.
  const variants = pairs
    .map(({ size, name, colour }, index) => ({
      id: 41_250_036_000_000 + (id % 1000) * 100 + index,
      values: [size, name],
      price: size === "XL" ? price + 50 : price,
      stock: stock[`${size} / ${name}`],
      colour,
    }))
    .filter(({ values }) => !missing.includes(values.join(" / ")));
  // The options list each size and colour, even if a pair was filtered out, so a choice of two
  // valid values may have no variant.
  return {
    id,
    title,
    description,
    type: "T-Shirts",
    thing: "shirt",
    colours: Object.values(colours),
    options: { Size: sizes, Colour: Object.keys(colours) },
    variants,
  };
}

const shirts = [
  shirt({
    id: 7410025600201,
    title: "Ask Again T-Shirt",
    description: "For everybody who was told that the press conference is over. Organic cotton, regular fit.",
    colours: { Black: "night", Red: "vermilion", Blue: "indigo" },
    price: 699,
    missing: ["L / Red"],
    stock: { "M / Black": 3, "XL / Blue": 0 },
  }),
  shirt({
    id: 7410025600202,
    title: "Velmoran Forever T-Shirt",
    description: "The word that we get called most often, worn with pride.",
    colours: { Marigold: "marigold", Green: "teal" },
    price: 649,
  }),
  shirt({
    id: 7410025600203,
    title: "Off the Record T-Shirt",
    description: "Says nothing, on the front or on the back.",
    colours: { Plum: "plum" },
    price: 599,
    stock: { "S / Plum": 0 },
  }),
];

/**
 * Order matters: ids, colours and prices follow the position, and the sixth place, Lighthouse, is
 * the one that is sold out.
 */
const places =
  "Monsoon Street,River Delta,Tea Garden,Night Train,Salt Pan,Lighthouse,Bus Stand,Kite Roof,Paddy Field,Old Press,Harbour Crane,Snow Pass,Book Bazaar,Mango Shade,Ferry Ghat,Signal Box,Potter’s Yard,Cinema Queue,Coal Road,Spice Lane,Stepwell,Wrestling Pit,Radio Room,Last Bench".split(
    ",",
  );
const inks = ["indigo", "vermilion", "teal", "marigold", "plum", "denim", "brick", "sea"];

/** Many products, for a long list. */
const prints = places.map((place, i) =>
  single({
    productId: 7410025600301 + i,
    variantId: 41250036000301 + i,
    title: `${place} Print`,
    type: "Prints",
    thing: "print",
    colours: [inks[i % inks.length] ?? "indigo"],
    price: 399 + (i % 4) * 50,
    stock: i === 5 ? 0 : undefined,
    description: `“${place}” from our picture desk, in four inks on paper of 250 grams, 30 by 40 centimetres.`,
  }),
);

/** Products without a type, an image or a description. */
const incompleteGoods = [
  single({
    productId: 7410025600401,
    variantId: 41250036000401,
    title: "Reporter’s Notebook",
    thing: "notebook",
    colours: ["brick"],
    price: 199,
    description: "Ninety-six ruled pages that fit a back pocket.",
  }),
  single({
    productId: 7410025600402,
    variantId: 41250036000402,
    title: "Surprise From the Storeroom",
    price: 99,
    description: "",
  }),
];

/**
 * Ids have to be unique over all four lists, since findVariant stops at the first match.
 */
export const goods: readonly Product[] = [...shirts, ...namedGoods(merchandise), ...prints, ...incompleteGoods];

/**
 * Returns the product along with the variant, because the variant has no reference back to it.
 * Both are the shared objects from the list, not copies.
 */
export const findVariant = (id: number) => {
  for (const product of goods) {
    const variant = product.variants.find((item) => item.id === id);
    if (variant) return { product, variant };
  }
  // An unknown id gives undefined, and so does a shirt combination that was filtered out.
  return undefined;
};
