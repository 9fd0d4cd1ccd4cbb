import { useState } from "react";

import type { StoreProduct } from "../../data/records/shop";
import { hasChoice, selectionFor, variantFor, type SelectedOptions } from "./variantFor";

/** What the reader chooses among a product's options, and the variant that comes of it. */
export function useVariantChoice(product: Pick<StoreProduct, "options" | "variants">) {
  const [chosen, setChosen] = useState<SelectedOptions>({});
  const selectedOptions = selectionFor(product, chosen);
  return {
    ...variantFor(product, selectedOptions),
    hasVariants: hasChoice(product),
    selectedOptions,
    onOptionChange: ({ name, value }: { name: string; value: string }) =>
      setChosen({ ...selectedOptions, [name]: value }),
  };
}
