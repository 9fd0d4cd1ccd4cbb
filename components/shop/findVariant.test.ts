import type { StoreProduct, StoreVariant } from "../../data/records/shop";
import { getSelectedOptions, findVariant } from "./findVariant";

const createVariant = (size: string, colour: string, amount: string): StoreVariant => ({
  id: `${size} ${colour}`,
  title: `${size} / ${colour}`,
  available: true,
  price: { amount },
  selectedOptions: [
    { name: "Size", value: size },
    { name: "Colour", value: colour },
  ],
});
const createOption = (name: string, ...values: string[]) => ({
  id: name,
  name,
  values: values.map((value) => ({ value })),
});
const shirt: Pick<StoreProduct, "options" | "variants"> = {
  options: [createOption("Size", "S", "L"), createOption("Colour", "Black", "Red")],
  variants: [
    createVariant("S", "Black", "699.0"),
    createVariant("S", "Red", "699.0"),
    createVariant("L", "Black", "749.0"),
  ],
};

test("doesn't offer another variant for a combination that doesn't exist", () => {
  const findSelectedVariant = (selection: Record<string, string>) =>
    findVariant(shirt, getSelectedOptions(shirt, selection));
  expect(findSelectedVariant({})).toMatchObject({ variant: { id: "S Black" }, isVariantMissing: false });
  expect(findSelectedVariant({ Size: "L", Colour: "Gone" })).toMatchObject({
    variant: { id: "L Black" },
    isVariantMissing: false,
  });
  expect(findSelectedVariant({ Size: "L", Colour: "Red" })).toMatchObject({
    variant: { id: "", available: false, price: { amount: "699.0" } },
    isVariantMissing: true,
  });
});
