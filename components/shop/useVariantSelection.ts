import { useState } from "react";

import type { StoreProduct } from "../../data/records/shop";
import { hasVariants, getSelectedOptions, findVariant, type SelectedOptions } from "./findVariant";

/** Manages the selected options of a product and returns the matching variant. */
export function useVariantSelection(product: Pick<StoreProduct, "options" | "variants">) {
  const [selection, setSelection] = useState<SelectedOptions>({});
  const selectedOptions = getSelectedOptions(product, selection);
  return {
    ...findVariant(product, selectedOptions),
    hasVariants: hasVariants(product),
    selectedOptions,
    onOptionChange: ({ name, value }: { name: string; value: string }) =>
      setSelection({ ...selectedOptions, [name]: value }),
  };
}
