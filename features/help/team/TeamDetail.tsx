import { useNavigation, useRoute, type RouteProp } from "@react-navigation/native";

import { useAuthorPageHook } from "../../../data/hooksIndex";
import type { RouteParams } from "../../../data/records/routes";
import { TeamMemberLayout } from "./TeamMemberLayout";

/** Page of a single team member, with their stories and episodes. */
export function TeamDetail() {
  const { goBack } = useNavigation();
  const { authorId } = useRoute<RouteProp<RouteParams, "TeamDetail">>().params ?? {};
  const page = useAuthorPageHook({ route: "TeamDetail", authorId });
  return <TeamMemberLayout key={authorId} {...page} onClose={goBack} />;
}
