import { useBackToTop } from "../../../components/useBackToTop";

/** A press on the Podcast tab, while it is open, leads back to the top of the part in front. */
export const useScrollTabToTop = (isActive: boolean, scrollToTop: (animated: boolean) => void) =>
  useBackToTop((animated) => {
    if (isActive) scrollToTop(animated);
  });
