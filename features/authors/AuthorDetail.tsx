import { useRoute, type RouteProp } from "@react-navigation/native";

import type { RouteParams } from "../../data/records/routes";
import { AuthorDetailLayout } from "./AuthorDetailLayout";
import { useAuthorPageHook } from "./useAuthorPageHook";

export function AuthorDetail() {
  const { authorId } = useRoute<RouteProp<RouteParams, "AuthorDetail">>().params ?? {};
  const page = useAuthorPageHook({ route: "AuthorDetail", authorId });
  // Tapping a byline can replace the author on this screen. The new `key` resets the scroll position.
  return <AuthorDetailLayout key={authorId} {...page} />;
}
