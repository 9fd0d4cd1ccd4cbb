import { useNavigation } from "@react-navigation/native";

import { isHttpUrl } from "../platform/links/linkSchemes";
import { useToastHook } from "../theme/shell/useToastHook";
import { useReplaceThisScreen } from "./useReplaceThisScreen";

/**
 * Returns a function for screens whose content can't be shown. It replaces the screen with its web page, or closes the
 * screen if there is no URL. It also shows the reason as a toast, unless the user has already left the screen.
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
