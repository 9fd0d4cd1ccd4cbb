import { openForeignPage } from "./foreignPage";
import type { UseReturningPage } from "./returningPage";

/** Of a page in a frame a browser tells no address, so it opens in a window and sends its answer from there. */
export const useReturningPage: UseReturningPage = ({ onAnswer }) => ({
  open: (address) => void openForeignPage(address).then(onAnswer),
  close: () => undefined,
  shown: null,
});
