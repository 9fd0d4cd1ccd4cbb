import { useState } from "react";
import { StyleSheet, View } from "react-native";

import type { StoreProduct } from "../../data/records/shop";
import { useTranslation } from "../../i18n/useTranslation";
import { getLegibleColor } from "../../theme/contrast";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { PressableOpacity } from "../PressableOpacity";
import { Text } from "../text/Text";
import { CartButton } from "./CartButton";
import { CartControl } from "./CartControl";
import { ProductSlider } from "./ProductSlider";
import { VariantSelector } from "./VariantSelector";
import { useVariantSelection } from "./useVariantSelection";

export interface ProductCardProps {
  product: StoreProduct;
  /** In points. */
  width: number;
  onPress: (productId: string) => void;
  onAddToCart: (item: { variantId: string; quantity: number }) => void;
  onUpdateQuantity: (change: { lineItemId: string; quantity: number }) => void;
  onGoToCart: () => void;
}

const MAX_TITLE_LENGTH = 25;
const truncateTitle = (title: string) =>
  title.length < MAX_TITLE_LENGTH ? title : `${title.slice(0, MAX_TITLE_LENGTH)}...`;

/** Product in a horizontal list. Adds the product to the cart, or opens the variant selector if it has options. */
export function ProductCard({ product, width, onPress, onGoToCart, ...actions }: ProductCardProps) {
  const { id, title, images, options, discount, discount_percentage: percentage } = product;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, corner } = useSpacing();
  const [isSelectorOpen, setIsSelectorOpen] = useState(false);
  const { variant, isVariantMissing, hasVariants, ...selection } = useVariantSelection(product);
  const price = `₹${variant?.price.amount ?? ""}`;
  const badgeColor = colors.ACCENT.accent9;

  return (
    <View style={[styles.card, { width, gap: space.sm }]}>
      <PressableOpacity
        accessibilityLabel={`${title}, ${price}`}
        onPress={() => onPress(id)}
        style={[styles.product, { gap: space.xs }]}
      >
        <View style={[styles.image, { borderColor: colors.border, borderRadius: corner.card, marginBottom: space.xs }]}>
          <ProductSlider images={images} selectedImage={variant?.image} height={width} />
          {Number(percentage) ? (
            <View style={[styles.badge, { backgroundColor: badgeColor, padding: space.xs }]}>
              <Text variant="semiBold.note" style={{ color: getLegibleColor(badgeColor, "#ffffff", colors) }}>
                {t("shop:off", { percentage })}
              </Text>
            </View>
          ) : null}
        </View>
        <Text variant="medium.text">{truncateTitle(title)}</Text>
        <Text variant="semiBold.text">
          {price}
          {Number(discount) ? <Text variant="regular.note" tone="quiet">{` ₹${discount}`}</Text> : null}
        </Text>
      </PressableOpacity>
      {hasVariants ? (
        <CartButton
          name={title}
          selectedVariant={variant}
          isEnabledIfUnavailable={isVariantMissing}
          onPress={() => setIsSelectorOpen(true)}
        />
      ) : (
        <CartControl name={title} selectedVariant={variant} {...actions} />
      )}
      {hasVariants ? (
        <VariantSelector
          {...actions}
          {...selection}
          name={title}
          visible={isSelectorOpen}
          options={options}
          selectedVariant={variant}
          onClose={() => setIsSelectorOpen(false)}
          onGoToCart={() => {
            setIsSelectorOpen(false);
            onGoToCart();
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: "space-between" },
  product: { flexGrow: 1 },
  image: { borderWidth: 1, overflow: "hidden" },
  badge: { position: "absolute", top: 0, left: 0 },
});
