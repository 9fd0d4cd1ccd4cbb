import { useTranslation } from "../../i18n/useTranslation";
import { FollowLayout } from "./FollowLayout";
import { useFollowScreen } from "./useFollowScreen";

export function FollowBySections() {
  const { t } = useTranslation();
  const { sectionsList, getSectionsList, ...screen } = useFollowScreen("FollowBySections");
  return (
    <FollowLayout
      {...screen}
      title={t("settings:FollowBySections")}
      searchPlaceholder={t("settings:SearchSection")}
      lists={[{ followType: "section", result: sectionsList, refetch: getSectionsList }]}
    />
  );
}
