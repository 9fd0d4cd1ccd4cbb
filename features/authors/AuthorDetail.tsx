import { useNavigation, useRoute, type RouteProp } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";

import { useCommonPlayerControlHook } from "../../data/hooksIndex";
import type { RouteParams } from "../../data/records/routes";
import { useScreenContext } from "../../theme/shell/useScreenContext";
import { AuthorDetailLayout } from "./AuthorDetailLayout";
import { useAuthorCollectionHooks } from "./useAuthorCollectionHooks";
import { useAuthorDetailHooks } from "./useAuthorDetailHooks";

/** Who somebody is, and what they have written. */
export function AuthorDetail() {
  const { push } = useNavigation<NativeStackNavigationProp<RouteParams>>();
  const { authorId } = useRoute<RouteProp<RouteParams, "AuthorDetail">>().params ?? {};
  const author = useAuthorDetailHooks({ authorId });
  const stories = useAuthorCollectionHooks({ authorId });
  const player = useCommonPlayerControlHook({ navigateTo: "AuthorDetail", navigateParams: { authorId } });
  useScreenContext("AuthorDetail");

  return (
    <AuthorDetailLayout
      // A byline leads back to this screen: another author starts at the top.
      key={authorId}
      author={author.authorDetail}
      stories={stories.authorCollections}
      isRefresh={author.isRefresh && stories.isRefresh}
      onRefresh={() => {
        stories.getAuthorCollection({ refresh: true });
        author.getAuthorDetail({ refresh: true });
      }}
      onMore={stories.loadMore}
      onCardPress={(item) => push("StoryDetail", { storyId: item.id, storyInfo: item })}
      onPlay={player.getEpisodeDetailandPlay}
    />
  );
}
