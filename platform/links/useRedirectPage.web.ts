import { openExternalPage } from "./openExternalPage";
import type { UseRedirectPage } from "./useRedirectPage";

/**
 * Opens the page in a popup, which posts its result to this window. An iframe wouldn't reveal the URL of the redirect.
 */
export const useRedirectPage: UseRedirectPage = ({ onResult }) => ({
  open: (url) => void openExternalPage(url).then(onResult),
  close: () => undefined,
  webPageProps: null,
});
