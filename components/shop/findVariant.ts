import type { StoreProduct, StoreVariant } from "../../data/records/shop";

/** The title that the platform gives the only variant of a product without options. */
export const DEFAULT_VARIANT_TITLE = "Default Title";

export const hasVariants = ({ variants }: Pick<StoreProduct, "variants">) =>
  variants.length > 0 && variants[0]?.title !== DEFAULT_VARIANT_TITLE;

export type SelectedOptions = Readonly<Record<string, string>>;

/** For each option what was chosen, or its first value. */
export const getSelectedOptions = (
  { options }: Pick<StoreProduct, "options">,
  chosen: SelectedOptions,
): SelectedOptions =>
  Object.fromEntries(
    options.map(({ name, values }) => {
      const isOffered = values.some(({ value }) => value === chosen[name]);
      return [name, (isOffered ? chosen[name] : values[0]?.value) ?? ""];
    }),
  );

/**
 * The variant with exactly these values. Where there is none, the first one lends its price and its picture, and nothing
 * can be bought.
 */
export function findVariant(product: Pick<StoreProduct, "variants">, selected: SelectedOptions) {
  const [first] = product.variants;
  if (!first || !hasVariants(product)) return { variant: first, isMissing: false };
  const found = product.variants.find(({ selectedOptions }) =>
    selectedOptions.every(({ name, value }) => selected[name] === value),
  );
  const none: StoreVariant = { ...first, id: "", available: false };
  return { variant: found ?? none, isMissing: !found };
}
