import { StyleSheet, View } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { PressableOpacity } from "../PressableOpacity";
import { Text } from "../text/Text";

interface AddCartButtonProps {
  /** What there are more or fewer of, for those who hear it. */
  name: string;
  cartItem: { id: string; quantity: number };
  onUpdateQuantity: (change: { lineItemId: string; quantity: number }) => void;
  /** The store doesn't know of the quantity yet. */
  isAddUpdateCartLoader?: boolean;
}

/** How many of something are in the cart, with one more and one less. It counts on at once. */
export function AddCartButton({ name, cartItem, onUpdateQuantity, isAddUpdateCartLoader = false }: AddCartButtonProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { corner, minTouchSize } = useSpacing();
  const { id, quantity } = cartItem;

  const step = (sign: string, label: string, hint: string, by: number) => (
    <PressableOpacity
      accessibilityLabel={`${label}: ${name}`}
      accessibilityHint={hint}
      onPress={() => onUpdateQuantity({ lineItemId: id, quantity: quantity + by })}
      style={[styles.step, { minWidth: minTouchSize, minHeight: minTouchSize }]}
    >
      <Text variant="medium.title">{sign}</Text>
    </PressableOpacity>
  );
  return (
    <View style={[styles.row, { borderColor: colors.NEUTRAL.neutral7, borderRadius: corner.small }]}>
      {step("−", t("shop:decrease"), t("shop:decreaseHint"), -1)}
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
      {step("+", t("shop:increase"), t("shop:increaseHint"), 1)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", borderWidth: 1 },
  step: { alignItems: "center", justifyContent: "center" },
  quantity: { minWidth: 28, textAlign: "center" },
});
