import { useTranslation } from "../../i18n/useTranslation";
import { FollowLayout } from "./FollowLayout";
import { useFollowScreen } from "./useFollowScreen";

/** Screen where the user follows sections, to get push notifications about them. */
export function FollowBySections() {
  const { t } = useTranslation();
  const { sectionsList, getSectionsList, ...screen } = useFollowScreen("FollowBySections");
  return (
    <FollowLayout
      {...screen}
      title={t("settings:FollowBySections")}
      searchPlaceholder={t("settings:SearchSection")}
      lists={[{ followType: "section", result: sectionsList, fetchPage: getSectionsList }]}
    />
  );
}
