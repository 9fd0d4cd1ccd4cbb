import { StyleSheet, View } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { PressableOpacity } from "../PressableOpacity";
import { Text } from "../text/Text";

interface CartQuantityProps {
  /** Product name, for screen readers. */
  name: string;
  cartItem: { id: string; quantity: number };
  onUpdateQuantity: (change: { lineItemId: string; quantity: number }) => void;
  /** True while the quantity is being updated. The buttons still work then. */
  isAddUpdateCartLoader?: boolean;
}

/** Quantity of a product in the cart, between buttons that add or remove one. */
export function AddCartButton({ name, cartItem, onUpdateQuantity, isAddUpdateCartLoader = false }: CartQuantityProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { corner, minTouchSize } = useSpacing();
  const { id, quantity } = cartItem;

  const renderQuantityButton = (symbol: string, label: string, hint: string, quantityChange: number) => (
    <PressableOpacity
      accessibilityLabel={`${label}: ${name}`}
      accessibilityHint={hint}
      onPress={() => onUpdateQuantity({ lineItemId: id, quantity: quantity + quantityChange })}
      style={[styles.quantityButton, { minWidth: minTouchSize, minHeight: minTouchSize }]}
    >
      <Text variant="medium.title">{symbol}</Text>
    </PressableOpacity>
  );
  return (
    <View style={[styles.row, { borderColor: colors.NEUTRAL.neutral7, borderRadius: corner.small }]}>
      {renderQuantityButton("−", t("shop:decrease"), t("shop:decreaseHint"), -1)}
      <Text
        accessibilityLabel={`${t("shop:quantity")}: ${quantity}, ${name}`}
        accessibilityLiveRegion="polite"
        aria-busy={isAddUpdateCartLoader}
        variant="semiBold.text"
        tone={isAddUpdateCartLoader ? "quiet" : "strong"}
        style={styles.quantity}
      >
        {quantity}
      </Text>
      {renderQuantityButton("+", t("shop:increase"), t("shop:increaseHint"), 1)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", borderWidth: 1 },
  quantityButton: { alignItems: "center", justifyContent: "center" },
  quantity: { minWidth: 28, textAlign: "center" },
});
