import { useNavigation } from "@react-navigation/native";

import { isHttpUrl } from "../platform/links/linkSchemes";
import { useToastHook } from "../theme/shell/useToastHook";
import { useReplaceThisScreen } from "./useReplaceThisScreen";

/**
 * Returns a function that replaces a screen without content with its web page, or closes the screen if it has none.
 * Shows the reason only if the screen is still focused.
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
