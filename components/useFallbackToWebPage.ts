import { useNavigation } from "@react-navigation/native";

import { isHttpUrl } from "../platform/links/linkSchemes";
import { useToastHook } from "../theme/shell/useToastHook";
import { useReplaceThisScreen } from "./useReplaceThisScreen";

/**
 * For a screen that has nothing to show: the web page that led to it takes its place, or the screen below comes back.
 * Whoever has gone on meanwhile isn't told why.
 */
export function useFallbackToWebPage() {
  const { isFocused } = useNavigation();
  const { errorToast } = useToastHook();
  const replaceThisScreen = useReplaceThisScreen();
  return (url?: string, reason?: string) => {
    if (reason && isFocused()) errorToast(reason);
    if (url && isHttpUrl(url)) replaceThisScreen("CustomWebview", { url });
    else replaceThisScreen();
  };
}
