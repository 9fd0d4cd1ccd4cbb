import { ScrollPage } from "../../../components/ScrollPage";
import { EmptyState } from "../../../components/loading/EmptyState";
import { useTranslation } from "../../../i18n/useTranslation";

/** Replaces the offers in builds without purchases. */
export function SubscriptionsUnavailable() {
  const { t } = useTranslation();
  return (
    <ScrollPage>
      <EmptyState title={t("purchase:unavailable")} />
    </ScrollPage>
  );
}
