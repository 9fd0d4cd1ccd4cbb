import { useCart } from "../../data/state/useCart";
import { useTranslation } from "../../i18n/useTranslation";
import { useTheme } from "../../theme/useTheme";
import { FullWidthShopButton } from "./FullWidthShopButton";

interface CartBarProps {
  /** Shows a red background instead of the accent colour. */
  isRed?: boolean;
  onGoToCart: () => void;
}

/** Bar with the number of items in the cart, which opens the cart. Hidden while the cart is empty. */
export function CartBar({ isRed, onGoToCart }: CartBarProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { checkout } = useCart();
  const count = checkout.lineItems.length;
  if (!count) return null;
  const itemCountText = t("shop:itemsAdded", { count });
  return (
    <FullWidthShopButton
      texts={[itemCountText, t("shop:viewCart")]}
      label={`${t("shop:viewCart")} - ${itemCountText}`}
      hint={t("shop:viewCartHint")}
      background={isRed ? colors.red : colors.ACCENT.accent11}
      onPress={onGoToCart}
    />
  );
}
