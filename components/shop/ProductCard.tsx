import { useState } from "react";
import { StyleSheet, View } from "react-native";

import type { StoreProduct } from "../../data/records/shop";
import { useTranslation } from "../../i18n/useTranslation";
import { legibleOn } from "../../theme/legible";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { Press } from "../Press";
import { Text } from "../text/Text";
import { CartButton } from "./CartButton";
import { CartControl } from "./CartControl";
import { ProductSlider } from "./ProductSlider";
import { useVariantChoice } from "./useVariantChoice";
import { VariantSelector } from "./VariantSelector";

export interface ProductCardProps {
  product: StoreProduct;
  /** In points. */
  width: number;
  onPress: (productId: string) => void;
  onAddToCart: (added: { variantId: string; quantity: number }) => void;
  onUpdateQuantity: (change: { lineItemId: string; quantity: number }) => void;
  onGoToCart: () => void;
}

const TITLE = 25;
const shortened = (title: string) => (title.length < TITLE ? title : `${title.slice(0, TITLE)}...`);

/** A product in a row of them. One without options goes into the cart from here; for the others a choice opens. */
export function ProductCard({ product, width, onPress, onGoToCart, ...actions }: ProductCardProps) {
  const { id, title, images, options, discount, discount_percentage: percentage } = product;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, corner } = useRhythm();
  const [isChoosing, setIsChoosing] = useState(false);
  const { variant, isMissing, hasVariants, ...choice } = useVariantChoice(product);
  const price = `₹${variant?.price.amount ?? ""}`;
  const badge = colors.ACCENT.accent9;

  return (
    <View style={[styles.card, { width, gap: space.near }]}>
      <Press
        accessibilityLabel={`${title}, ${price}`}
        onPress={() => onPress(id)}
        style={[styles.lead, { gap: space.close }]}
      >
        <View
          style={[styles.picture, { borderColor: colors.border, borderRadius: corner.card, marginBottom: space.close }]}
        >
          <ProductSlider images={images} selectedImage={variant?.image} height={width} />
          {Number(percentage) ? (
            <View style={[styles.badge, { backgroundColor: badge, padding: space.close }]}>
              <Text set="semiBold.note" style={{ color: legibleOn(badge, "#ffffff", colors) }}>
                {t("shop:off", { percentage })}
              </Text>
            </View>
          ) : null}
        </View>
        <Text set="medium.text">{shortened(title)}</Text>
        <Text set="semiBold.text">
          {price}
          {Number(discount) ? <Text set="regular.note" tone="quiet">{` ₹${discount}`}</Text> : null}
        </Text>
      </Press>
      {hasVariants ? (
        <CartButton
          name={title}
          selectedVariant={variant}
          opensChoice={isMissing}
          onPress={() => setIsChoosing(true)}
        />
      ) : (
        <CartControl name={title} variant={variant} {...actions} />
      )}
      {hasVariants ? (
        <VariantSelector
          {...actions}
          {...choice}
          name={title}
          visible={isChoosing}
          options={options}
          variant={variant}
          onClose={() => setIsChoosing(false)}
          onGoToCart={() => {
            setIsChoosing(false);
            onGoToCart();
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: "space-between" },
  lead: { flexGrow: 1 },
  picture: { borderWidth: 1, overflow: "hidden" },
  badge: { position: "absolute", top: 0, left: 0 },
});
