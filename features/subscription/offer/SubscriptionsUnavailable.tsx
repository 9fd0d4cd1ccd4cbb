import { ScrollPage } from "../../../components/ScrollPage";
import { EmptyState } from "../../../components/loading/EmptyState";
import { useTranslation } from "../../../i18n/useTranslation";

/** Some builds sell nothing. */
export function SubscriptionsUnavailable() {
  const { t } = useTranslation();
  return (
    <ScrollPage>
      <EmptyState title={t("purchase:unavailable")} />
    </ScrollPage>
  );
}
