import { useNavigation } from "@react-navigation/native";

import { isWebAddress } from "../platform/links/linkSchemes";
import { useToastHook } from "../theme/shell/useToastHook";
import { useGivePlace } from "./useGivePlace";

/**
 * For a screen that has nothing to show: the web page that led to it takes its place, or the screen below comes back.
 * Whoever has gone on meanwhile isn't told why.
 */
export function useLeaveForPage() {
  const { isFocused } = useNavigation();
  const { errorToast } = useToastHook();
  const givePlace = useGivePlace();
  return (url?: string, reason?: string) => {
    if (reason && isFocused()) errorToast(reason);
    if (url && isWebAddress(url)) givePlace("CustomWebview", { url });
    else givePlace();
  };
}
