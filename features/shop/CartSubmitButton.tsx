import { FullWidthShopButton } from "../../components/shop/FullWidthShopButton";
import { useTranslation } from "../../i18n/useTranslation";
import { useTheme } from "../../theme/useTheme";

interface CartSubmitButtonProps {
  /** Text on the button, such as "Check Out". */
  value: string;
  onPress: () => void;
  /** True while the button is busy: it shows a spinner and ignores presses. */
  loader?: boolean;
}

/** The button for the next step of an order, or for saving an address. */
export function CartSubmitButton({ value, ...barProps }: CartSubmitButtonProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <FullWidthShopButton
      {...barProps}
      texts={[value]}
      label={t("shop:submit", { value })}
      hint={t("shop:submitHint")}
      background={colors.ACCENT.accent11}
    />
  );
}
