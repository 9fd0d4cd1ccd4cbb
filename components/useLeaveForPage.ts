import { useNavigation } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";

import type { RouteParams } from "../data/records/routes";
import { isWebAddress } from "../platform/links/linkSchemes";

/** For a screen that has nothing to show: the web page that led to it takes its place, or Home comes back. */
export function useLeaveForPage() {
  const { replace, popTo } = useNavigation<NativeStackNavigationProp<RouteParams>>();
  return (url?: string) => (url && isWebAddress(url) ? replace("CustomWebview", { url }) : popTo("Home"));
}
