import { useRoute, type RouteProp } from "@react-navigation/native";

import type { RouteParams } from "../../data/records/routes";
import { AuthorDetailLayout } from "./AuthorDetailLayout";
import { useAuthorPageHook } from "./useAuthorPageHook";

export function AuthorDetail() {
  const { authorId } = useRoute<RouteProp<RouteParams, "AuthorDetail">>().params ?? {};
  const page = useAuthorPageHook({ route: "AuthorDetail", authorId });
  // Users can open a story from this screen, and another author from that story. The app then returns to this screen
  // and only changes `authorId`. The new `key` resets the scroll position.
  return <AuthorDetailLayout key={authorId} {...page} />;
}
