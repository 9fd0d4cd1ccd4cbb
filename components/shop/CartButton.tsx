import { StyleSheet } from "react-native";

import type { StoreVariant } from "../../data/records/shop";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { ActivityIndicator } from "../ActivityIndicator";
import { PressableOpacity } from "../PressableOpacity";
import { GetIcon } from "../icons/GetIcon";
import { Text } from "../text/Text";

interface CartButtonProps {
  /** Product name, for screen readers. */
  name: string;
  onPress: () => void;
  /** True while the product is being added. */
  loader?: boolean;
  selectedVariant?: StoreVariant;
  /** Hides the cart icon before the label. */
  hideIcon?: boolean;
  /** Keeps the button enabled if the variant is unavailable, so that the user can select another variant. */
  isEnabledIfUnavailable?: boolean;
}

/** Button that adds a variant to the cart, or shows that it is sold out. */
export function CartButton(props: CartButtonProps) {
  const { name, onPress, loader = false, selectedVariant, hideIcon = false, isEnabledIfUnavailable = false } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, corner, minTouchSize } = useSpacing();
  const isAvailable = selectedVariant?.available === true;
  const color = isAvailable ? colors.ACCENT.accent11 : colors.DANGER.danger11;
  const label = t(isAvailable ? "shop:addToCart" : "shop:soldOut");

  return (
    <PressableOpacity
      accessibilityLabel={`${label}: ${name}`}
      accessibilityHint={t(isAvailable ? "shop:addToCartHint" : "shop:soldOutHint")}
      aria-busy={loader}
      disabled={loader || !(isAvailable || isEnabledIfUnavailable)}
      onPress={onPress}
      style={[
        styles.button,
        { minHeight: minTouchSize, gap: space.sm, paddingHorizontal: space.md, borderColor: color },
        { borderRadius: corner.small },
      ]}
    >
      {loader ? (
        <ActivityIndicator color={color} />
      ) : (
        <>
          {isAvailable && !hideIcon ? GetIcon("cart-outline|Ionicons", color, 20) : null}
          <Text variant="semiBold.note" style={[styles.label, { color }]}>
            {label}
          </Text>
        </>
      )}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: "row", alignItems: "center", justifyContent: "center", borderWidth: 1 },
  label: { flexShrink: 1, textAlign: "center" },
});
