import { useCartLineHook } from "../../data/hooksIndex";
import type { StoreVariant } from "../../data/records/shop";
import { AddCartButton } from "./AddCartButton";
import { CartButton } from "./CartButton";

interface CartControlProps {
  name: string;
  selectedVariant?: StoreVariant;
  onAddToCart: (item: { variantId: string; quantity: number }) => void;
  onUpdateQuantity: (change: { lineItemId: string; quantity: number }) => void;
  /** Hides the cart icon of the add button. */
  hideIcon?: boolean;
}

/** Button that adds a variant to the cart. Once the variant is in the cart, shows its quantity instead. */
export function CartControl({ name, selectedVariant, onAddToCart, onUpdateQuantity, hideIcon }: CartControlProps) {
  const { cartItem, isChanging } = useCartLineHook(selectedVariant?.id);
  return cartItem ? (
    <AddCartButton
      name={name}
      cartItem={cartItem}
      onUpdateQuantity={onUpdateQuantity}
      isAddUpdateCartLoader={isChanging}
    />
  ) : (
    <CartButton
      name={name}
      hideIcon={hideIcon}
      loader={isChanging}
      selectedVariant={selectedVariant}
      onPress={() => selectedVariant && onAddToCart({ variantId: selectedVariant.id, quantity: 1 })}
    />
  );
}
