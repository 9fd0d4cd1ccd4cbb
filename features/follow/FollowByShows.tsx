import { useTranslation } from "../../i18n/useTranslation";
import { FollowLayout } from "./FollowLayout";
import { useFollowScreen } from "./useFollowScreen";

const videosButtonTexts = {
  label: "Load more video shows",
  loading: "Loading video shows",
  hint: "Select to load more video shows",
};
const podcastsButtonTexts = { label: "Load more podcast shows", hint: "Loads more podcast shows when available" };

/** Screen where the user follows video shows and podcasts, to get push notifications about them. */
export function FollowByShows() {
  const { t } = useTranslation();
  const { videoShowsList, getVideoShowsList, podcastShowsList, getPodcastShowsList, ...screen } =
    useFollowScreen("FollowByShows");
  return (
    <FollowLayout
      {...screen}
      isTitleFirst
      title={t("settings:FollowByShows")}
      searchPlaceholder={t("textinput:SearchSectionsHere")}
      lists={[
        {
          followType: "videoShow",
          title: t("settings:Videos"),
          result: videoShowsList,
          fetchPage: getVideoShowsList,
          loadMoreButtonTexts: videosButtonTexts,
        },
        {
          followType: "podcastShow",
          title: t("settings:Podcast"),
          result: podcastShowsList,
          fetchPage: getPodcastShowsList,
          loadMoreButtonTexts: podcastsButtonTexts,
        },
      ]}
    />
  );
}
