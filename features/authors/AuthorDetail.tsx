import { useRoute, type RouteProp } from "@react-navigation/native";

import type { RouteParams } from "../../data/records/routes";
import { AuthorDetailLayout } from "./AuthorDetailLayout";
import { useAuthorPageHook } from "./useAuthorPageHook";

/** Who somebody is, and what they have written. */
export function AuthorDetail() {
  const { authorId } = useRoute<RouteProp<RouteParams, "AuthorDetail">>().params ?? {};
  const page = useAuthorPageHook({ route: "AuthorDetail", authorId });
  // A byline leads back to this screen: another author starts at the top.
  return <AuthorDetailLayout key={authorId} {...page} />;
}
