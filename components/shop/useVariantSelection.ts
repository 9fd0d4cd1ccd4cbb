import { useState } from "react";

import type { StoreProduct } from "../../data/records/shop";
import { hasVariants, getSelectedOptions, findVariant, type SelectedOptions } from "./findVariant";

/** What the reader chooses among a product's options, and the variant that comes of it. */
export function useVariantSelection(product: Pick<StoreProduct, "options" | "variants">) {
  const [chosen, setChosen] = useState<SelectedOptions>({});
  const selectedOptions = getSelectedOptions(product, chosen);
  return {
    ...findVariant(product, selectedOptions),
    hasVariants: hasVariants(product),
    selectedOptions,
    onOptionChange: ({ name, value }: { name: string; value: string }) =>
      setChosen({ ...selectedOptions, [name]: value }),
  };
}
