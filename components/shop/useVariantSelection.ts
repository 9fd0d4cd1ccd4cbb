import { useState } from "react";

import type { StoreProduct } from "../../data/records/shop";
import { hasVariants, getSelectedOptions, findVariant, type SelectedOptions } from "./findVariant";

/** Manages the selected options of a product and returns the matching variant. */
export function useVariantSelection(product: Pick<StoreProduct, "options" | "variants">) {
  const [optionsSelectedByUser, setOptionsSelectedByUser] = useState<SelectedOptions>({});
  // Includes the default value of each option that the user hasn't selected yet.
  const selectedOptions = getSelectedOptions(product, optionsSelectedByUser);
  return {
    ...findVariant(product, selectedOptions),
    hasVariants: hasVariants(product),
    selectedOptions,
    onOptionChange: ({ name, value }: { name: string; value: string }) =>
      setOptionsSelectedByUser({ ...selectedOptions, [name]: value }),
  };
}
