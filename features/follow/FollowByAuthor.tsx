import { useTranslation } from "../../i18n/useTranslation";
import { FollowLayout } from "./FollowLayout";
import { useFollowScreen } from "./useFollowScreen";

export function FollowByAuthor() {
  const { t } = useTranslation();
  const { authorsList, getAuthorsList, ...screen } = useFollowScreen("FollowByAuthor");
  return (
    <FollowLayout
      {...screen}
      title={t("settings:FollowByAuthor")}
      searchPlaceholder={t("settings:SearchAuthor")}
      lists={[{ followType: "author", result: authorsList, refetch: getAuthorsList }]}
    />
  );
}
