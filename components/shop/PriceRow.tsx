import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { Text } from "../text/Text";
import { CartControl } from "./CartControl";

/** Price of the selected variant, with a button to add it to the cart. */
export function PriceRow(props: ComponentProps<typeof CartControl>) {
  const { t } = useTranslation();
  const { space } = useSpacing();
  return (
    <View style={[styles.row, { gap: space.md }]}>
      <View style={styles.price}>
        <Text variant="semiBold.title">{`${t("shop:mrp")}₹${props.selectedVariant?.price.amount ?? ""}`}</Text>
        <Text variant="regular.note" tone="quiet">
          {t("shop:taxesIncluded")}
        </Text>
      </View>
      <View style={styles.cartControl}>
        <CartControl hideIcon {...props} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
  price: { flexGrow: 1, flexShrink: 1 },
  cartControl: { minWidth: "42%" },
});
