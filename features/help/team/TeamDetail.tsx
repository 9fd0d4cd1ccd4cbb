import { useNavigation, useRoute, type RouteProp } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";

import { useAuthorCollectionHooks, useAuthorDetailHooks, useCommonPlayerControlHook } from "../../../data/hooksIndex";
import type { RouteParams } from "../../../data/records/routes";
import { useScreenContext } from "../../../theme/shell/useScreenContext";
import { TeamDetailLayout } from "./TeamDetailLayout";

/** One of the staff, with what they have written and recorded. */
export function TeamDetail() {
  const { push, goBack } = useNavigation<NativeStackNavigationProp<RouteParams>>();
  const { authorId } = useRoute<RouteProp<RouteParams, "TeamDetail">>().params ?? {};
  const author = useAuthorDetailHooks({ authorId });
  const stories = useAuthorCollectionHooks({ authorId });
  const player = useCommonPlayerControlHook({ navigateTo: "TeamDetail", navigateParams: { authorId } });
  useScreenContext("TeamDetail");

  return (
    <TeamDetailLayout
      key={authorId}
      author={author.authorDetail}
      stories={stories.authorCollections}
      isRefresh={author.isRefresh && stories.isRefresh}
      onRefresh={() => {
        stories.getAuthorCollection({ refresh: true });
        author.getAuthorDetail({ refresh: true });
      }}
      onMore={stories.loadMore}
      onClose={goBack}
      onCardPress={(item) => push("StoryDetail", { storyId: item.id, storyInfo: item })}
      onPlay={player.getEpisodeDetailandPlay}
    />
  );
}
