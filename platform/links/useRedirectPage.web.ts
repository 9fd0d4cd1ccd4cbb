import { openExternalPage } from "./openExternalPage";
import type { UseRedirectPage } from "./useRedirectPage";

/** Of a page in a frame a browser tells no address, so it opens in a window and sends its answer from there. */
export const useRedirectPage: UseRedirectPage = ({ onResult }) => ({
  open: (url) => void openExternalPage(url).then(onResult),
  close: () => undefined,
  webPageProps: null,
});
