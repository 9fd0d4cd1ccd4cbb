import { EmptyState } from "../../../components/loading/EmptyState";
import { useTranslation } from "../../../i18n/useTranslation";
import { SubscriptionPage } from "../SubscriptionPage";

/** Some builds sell nothing. */
export function NotOffered() {
  const { t } = useTranslation();
  return (
    <SubscriptionPage>
      <EmptyState title={t("purchase:unavailable")} />
    </SubscriptionPage>
  );
}
