import { openExternalPage } from "./openExternalPage";
import type { UseRedirectPage } from "./useRedirectPage";

/** Browsers hide the URL of a page in an iframe, so it opens in a popup, which posts its result to this window. */
export const useRedirectPage: UseRedirectPage = ({ onResult }) => ({
  open: (url) => void openExternalPage(url).then(onResult),
  close: () => undefined,
  webPageProps: null,
});
