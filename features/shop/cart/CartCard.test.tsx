import { render, screen } from "@testing-library/react-native";

import { Title } from "../../../components/Title";
import type { StoreLineItem } from "../../../data/records/shop";
import { testFollowsSettings } from "../../../theme/testing/testFollowsSettings";
import { CartSubmitButton } from "../CartSubmitButton";
import { CartCard } from "./CartCard";
import { OrderCard } from "./OrderCard";

const variant = {
  id: "shirt",
  title: "L / Blue",
  available: true,
  price: { amount: "699.0" },
  selectedOptions: [{ name: "Size", value: "L" }],
};
const lineItem: StoreLineItem = { id: "1", title: "Ask Again T-Shirt", quantity: 2, variant };

test("marks a product that has sold out", () => {
  const soldOutItem = { ...lineItem, variant: { ...variant, available: false } };
  render(<CartCard lineItem={soldOutItem} onUpdateQuantity={jest.fn()} isAddUpdateCartLoader={false} />);
  expect(screen.getByText("Sold Out")).toBeVisible();
});

testFollowsSettings(
  <>
    <Title value="KESTORIA STORE" />
    <CartCard lineItem={lineItem} onUpdateQuantity={jest.fn()} isAddUpdateCartLoader={false} />
    <OrderCard checkout={{ lineItems: [lineItem], totalPrice: { amount: "1398.0" } }} />
    <CartSubmitButton value="Check Out" onPress={jest.fn()} />
  </>,
);
