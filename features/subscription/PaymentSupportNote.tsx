import { Text } from "../../components/text/Text";
import { SUBSCRIPTION_SUPPORT_EMAIL } from "../../data/config/settings";
import { useTranslation } from "../../i18n/useTranslation";

/** Whom to write to when a payment doesn't go on by itself, and what to name. */
export function PaymentSupportNote({ payment }: { payment: string }) {
  const { t } = useTranslation();
  return (
    <Text selectable variant="regular.note" tone="quiet">
      {t("purchase:askSupport", { payment, email: SUBSCRIPTION_SUPPORT_EMAIL })}
    </Text>
  );
}
