import type { StoreProduct, StoreVariant } from "../../data/records/shop";

/** If a product has no options, the shop service gives its only variant this title. */
export const DEFAULT_VARIANT_TITLE = "Default Title";

export const hasVariants = ({ variants }: Pick<StoreProduct, "variants">) =>
  variants.length > 0 && variants[0]?.title !== DEFAULT_VARIANT_TITLE;

export type SelectedOptions = Readonly<Record<string, string>>;

/** Returns the selected value of each option, or the option's first value if none is selected. */
export const getSelectedOptions = (
  { options }: Pick<StoreProduct, "options">,
  optionsSelectedByUser: SelectedOptions,
): SelectedOptions =>
  Object.fromEntries(
    options.map(({ name, values }) => {
      const isOffered = values.some(({ value }) => value === optionsSelectedByUser[name]);
      return [name, (isOffered ? optionsSelectedByUser[name] : values[0]?.value) ?? ""];
    }),
  );

/**
 * Returns the variant that has all selected values. If no variant has them, returns a variant that can't be bought,
 * with the price and the image of the first variant.
 */
export function findVariant(product: Pick<StoreProduct, "variants">, selectedValues: SelectedOptions) {
  const [firstVariant] = product.variants;
  if (!firstVariant || !hasVariants(product)) return { variant: firstVariant, isVariantMissing: false };
  const matchingVariant = product.variants.find(({ selectedOptions }) =>
    selectedOptions.every(({ name, value }) => selectedValues[name] === value),
  );
  const unavailableVariant: StoreVariant = { ...firstVariant, id: "", available: false };
  return { variant: matchingVariant ?? unavailableVariant, isVariantMissing: !matchingVariant };
}
