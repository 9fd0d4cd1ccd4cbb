import { useBackToTop } from "../../../components/useBackToTop";

/** A press on the Podcast tab, while it is open, leads back to the top of the part in front. */
export const useTabToTop = (isFront: boolean, scrollToTop: (animated: boolean) => void) =>
  useBackToTop((animated) => {
    if (isFront) scrollToTop(animated);
  });
