import { Text } from "../../components/text/Text";
import { SUBSCRIPTION_SUPPORT_EMAIL } from "../../data/config/settings";
import { useTranslation } from "../../i18n/useTranslation";

/** Shows the support email and the payment ID to include. */
export function PaymentSupportNote({ paymentId }: { paymentId: string }) {
  const { t } = useTranslation();
  return (
    <Text selectable variant="regular.note" tone="quiet">
      {t("purchase:askSupport", { payment: paymentId, email: SUBSCRIPTION_SUPPORT_EMAIL })}
    </Text>
  );
}
