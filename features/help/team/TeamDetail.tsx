import { useNavigation, useRoute, type RouteProp } from "@react-navigation/native";

import { useAuthorPageHook } from "../../../data/hooksIndex";
import type { RouteParams } from "../../../data/records/routes";
import { TeamDetailLayout } from "./TeamDetailLayout";

/** Shows a staff member with their stories and episodes. */
export function TeamDetail() {
  const { goBack } = useNavigation();
  const { authorId } = useRoute<RouteProp<RouteParams, "TeamDetail">>().params ?? {};
  const page = useAuthorPageHook({ route: "TeamDetail", authorId });
  return <TeamDetailLayout key={authorId} {...page} onClose={goBack} />;
}
