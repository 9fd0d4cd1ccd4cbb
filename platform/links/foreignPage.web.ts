import { signedPage, type ForeignAnswer } from "./foreignAnswer";
import type { openForeignPage as phoneSide } from "./foreignPage";

/** Every window of the browser can close without a word. */
const LOOK = 300;

/** The page opens in a window of its own, and sends its answer from there. */
export const openForeignPage = (async (address) => {
  const { page, state, answerIn } = signedPage(address, window.location.origin);
  const popup = window.open(page, state, "popup,width=420,height=680");
  if (!popup) return { outcome: "failed", message: "The browser has blocked the window." };

  return new Promise<ForeignAnswer>((resolve) => {
    let wasClosed = false;
    const finish = (answer: ForeignAnswer) => {
      clearInterval(look);
      window.removeEventListener("message", hear);
      popup.close();
      resolve(answer);
    };
    // Such a page may lead to others, so it is known by its window and the sign, not by its origin.
    const hear = ({ source, data }: MessageEvent) => {
      const query = source === popup ? answerIn(String(data)) : undefined;
      if (query) finish({ outcome: "answered", query });
    };
    const look = setInterval(() => {
      if (wasClosed) finish({ outcome: "closed" });
      wasClosed = popup.closed; // its last word may still be on the way
    }, LOOK);
    window.addEventListener("message", hear);
  });
}) satisfies typeof phoneSide;
