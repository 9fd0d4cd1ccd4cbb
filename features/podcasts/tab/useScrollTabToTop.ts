import { useBackToTop } from "../../../components/useBackToTop";

/** Scrolls the selected tab to the top when the user taps the podcast tab again. */
export const useScrollTabToTop = (isActive: boolean, scrollToTop: (animated: boolean) => void) =>
  useBackToTop((animated) => {
    if (isActive) scrollToTop(animated);
  });
