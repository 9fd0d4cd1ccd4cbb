import { useRoute, type RouteProp } from "@react-navigation/native";

import type { RouteParams } from "../../data/records/routes";
import { AuthorDetailLayout } from "./AuthorDetailLayout";
import { useAuthorPageHook } from "./useAuthorPageHook";

export function AuthorDetail() {
  const { authorId } = useRoute<RouteProp<RouteParams, "AuthorDetail">>().params ?? {};
  const page = useAuthorPageHook({ route: "AuthorDetail", authorId });
  // Bylines reopen this screen with another author, which has to start at the top.
  return <AuthorDetailLayout key={authorId} {...page} />;
}
