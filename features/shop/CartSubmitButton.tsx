import { ShopBar } from "../../components/shop/ShopBar";
import { useTranslation } from "../../i18n/useTranslation";
import { useTheme } from "../../theme/useTheme";

interface CartSubmitButtonProps {
  value: string;
  onPress: () => void;
  /** What a press would do isn't possible yet. */
  loader?: boolean;
}

/** The next step of an order. */
export function CartSubmitButton({ value, ...button }: CartSubmitButtonProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <ShopBar
      {...button}
      texts={[value]}
      label={t("shop:submit", { value })}
      hint={t("shop:submitHint")}
      background={colors.ACCENT.accent11}
    />
  );
}
