import { signedPage, type ForeignAnswer } from "./foreignAnswer";
import type { openForeignPage as phoneSide } from "./foreignPage";
import { openForeignWindow } from "./foreignWindow";

/** The page opens in a window of its own, and sends its answer from there. */
export const openForeignPage = (async (address) => {
  const { page, state, answerIn } = signedPage(address, window.location.origin);
  const popup = openForeignWindow(page, state);
  if (!popup) return { outcome: "failed", message: "The browser has blocked the window." };

  return new Promise<ForeignAnswer>((resolve) => {
    const finish = (answer: ForeignAnswer) => {
      stopLooking();
      window.removeEventListener("message", hear);
      popup.opened.close();
      resolve(answer);
    };
    // Such a page may lead to others, so it is known by its window and the sign, not by its origin.
    const hear = ({ source, data }: MessageEvent) => {
      const query = source === popup.opened ? answerIn(String(data)) : undefined;
      if (query) finish({ outcome: "answered", query });
    };
    const stopLooking = popup.whenClosed(() => finish({ outcome: "closed" }));
    window.addEventListener("message", hear);
  });
}) satisfies typeof phoneSide;
