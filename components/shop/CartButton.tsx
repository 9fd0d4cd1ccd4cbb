import { StyleSheet } from "react-native";

import type { StoreVariant } from "../../data/records/shop";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { ActivityIndicator } from "../ActivityIndicator";
import { GetIcon } from "../icons/GetIcon";
import { Press } from "../Press";
import { Text } from "../text/Text";

interface CartButtonProps {
  /** What is added, for those who hear it. */
  name: string;
  onPress: () => void;
  /** It is on its way into the cart. */
  loader?: boolean;
  selectedVariant?: StoreVariant;
  hideIcon?: boolean;
  /** A press leads to a choice, so that it helps although this variant can't be had. */
  opensChoice?: boolean;
}

/** Puts a variant into the cart, or says that it is sold out. */
export function CartButton(props: CartButtonProps) {
  const { name, onPress, loader = false, selectedVariant, hideIcon = false, opensChoice = false } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, corner, touch } = useRhythm();
  const isAvailable = selectedVariant?.available === true;
  const color = isAvailable ? colors.ACCENT.accent11 : colors.DANGER.danger11;
  const label = t(isAvailable ? "shop:addToCart" : "shop:soldOut");

  return (
    <Press
      accessibilityLabel={`${label}: ${name}`}
      accessibilityHint={t(isAvailable ? "shop:addToCartHint" : "shop:soldOutHint")}
      aria-busy={loader}
      disabled={loader || !(isAvailable || opensChoice)}
      onPress={onPress}
      style={[
        styles.button,
        { minHeight: touch, gap: space.near, paddingHorizontal: space.apart, borderColor: color },
        { borderRadius: corner.small },
      ]}
    >
      {loader ? (
        <ActivityIndicator color={color} />
      ) : (
        <>
          {isAvailable && !hideIcon ? GetIcon("cart-outline|Ionicons", color, 20) : null}
          <Text set="semiBold.note" style={[styles.label, { color }]}>
            {label}
          </Text>
        </>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: "row", alignItems: "center", justifyContent: "center", borderWidth: 1 },
  label: { flexShrink: 1, textAlign: "center" },
});
