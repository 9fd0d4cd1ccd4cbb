import { ScrollPage } from "../../../components/ScrollPage";
import { EmptyState } from "../../../components/loading/EmptyState";
import { useTranslation } from "../../../i18n/useTranslation";

/** Replaces the subscription screens in builds that don't sell subscriptions. */
export function SubscriptionsUnavailable() {
  const { t } = useTranslation();
  return (
    <ScrollPage>
      <EmptyState title={t("purchase:unavailable")} />
    </ScrollPage>
  );
}
