import { useBackToTop } from "../../../components/useBackToTop";

/**
 * Scrolls the selected tab of the podcast screen to the top when the user taps “Podcast” in the bottom tab bar again.
 */
export const useScrollTabToTop = (isActive: boolean, scrollToTop: (animated: boolean) => void) =>
  useBackToTop((animated) => {
    if (isActive) scrollToTop(animated);
  });
