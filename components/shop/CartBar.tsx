import { useCart } from "../../data/state/useCart";
import { useTranslation } from "../../i18n/useTranslation";
import { useTheme } from "../../theme/useTheme";
import { ShopBar } from "./ShopBar";

interface CartBarProps {
  isRed?: boolean;
  onGoToCart: () => void;
}

/** How many things are in the cart, and the way there. An empty cart needs none. */
export function CartBar({ isRed, onGoToCart }: CartBarProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { checkout } = useCart();
  const count = checkout.lineItems.length;
  if (!count) return null;
  const added = t("shop:itemsAdded", { count });
  return (
    <ShopBar
      texts={[added, t("shop:viewCart")]}
      label={`${t("shop:viewCart")} - ${added}`}
      hint={t("shop:viewCartHint")}
      background={isRed ? colors.red : colors.ACCENT.accent11}
      onPress={onGoToCart}
    />
  );
}
