import { useCartLineHook } from "../../data/hooksIndex";
import type { StoreVariant } from "../../data/records/shop";
import { AddCartButton } from "./AddCartButton";
import { CartButton } from "./CartButton";

interface CartControlProps {
  name: string;
  variant?: StoreVariant;
  onAddToCart: (added: { variantId: string; quantity: number }) => void;
  onUpdateQuantity: (change: { lineItemId: string; quantity: number }) => void;
  hideIcon?: boolean;
}

/** Adds a variant, and once it is in the cart says how many there are. */
export function CartControl({ name, variant, onAddToCart, onUpdateQuantity, hideIcon }: CartControlProps) {
  const { cartItem, loader } = useCartLineHook(variant?.id);
  return cartItem ? (
    <AddCartButton name={name} cartItem={cartItem} onUpdateQuantity={onUpdateQuantity} isAddUpdateCartLoader={loader} />
  ) : (
    <CartButton
      name={name}
      hideIcon={hideIcon}
      loader={loader}
      selectedVariant={variant}
      onPress={() => variant && onAddToCart({ variantId: variant.id, quantity: 1 })}
    />
  );
}
