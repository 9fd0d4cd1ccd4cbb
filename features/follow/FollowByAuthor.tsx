import { useTranslation } from "../../i18n/useTranslation";
import { FollowLayout } from "./FollowLayout";
import { useFollowScreen } from "./useFollowScreen";

/** Screen where the user follows authors, to get push notifications about them. */
export function FollowByAuthor() {
  const { t } = useTranslation();
  const { authorsList, getAuthorsList, ...screen } = useFollowScreen("FollowByAuthor");
  return (
    <FollowLayout
      {...screen}
      title={t("settings:FollowByAuthor")}
      searchPlaceholder={t("settings:SearchAuthor")}
      lists={[{ followType: "author", result: authorsList, fetchPage: getAuthorsList }]}
    />
  );
}
