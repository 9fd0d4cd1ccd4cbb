import { Text } from "../../components/text/Text";
import { SUBSCRIPTION_SUPPORT_EMAIL } from "../../data/config/settings";
import { useTranslation } from "../../i18n/useTranslation";

/** Asks the user to email the support team and mention the payment ID. */
export function PaymentSupportNote({ paymentId }: { paymentId: string }) {
  const { t } = useTranslation();
  return (
    <Text selectable variant="regular.note" tone="quiet">
      {t("purchase:askSupport", { payment: paymentId, email: SUBSCRIPTION_SUPPORT_EMAIL })}
    </Text>
  );
}
