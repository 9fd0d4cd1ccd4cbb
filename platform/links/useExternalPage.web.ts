import { openExternalPage } from "./openExternalPage";
import type { UseExternalPage } from "./useExternalPage";

/**
 * Opens the page in a popup, which posts the result to this window. In an iframe, the app couldn't read the URL of the
 * redirect.
 */
export const useExternalPage: UseExternalPage = ({ onResult }) => ({
  open: (url) => void openExternalPage(url).then(onResult),
  close: () => undefined,
  webPageProps: null,
});
