/** Every window of the browser can close without a word. */
const CLOSED_CHECK_MS = 300;

/** A page of somebody else's beside the app, for the browser side alone. Null when the browser has blocked it. */
export function openPopup(url = "", name = "_blank") {
  const opened = window.open(url, name, "popup,width=420,height=680");
  if (!opened) return null;
  return {
    opened,
    /** Returns how to stop waiting for it. */
    onClosed(then: () => void) {
      let wasClosed = false;
      const timer = setInterval(() => {
        if (wasClosed) {
          clearInterval(timer);
          then();
        }
        wasClosed = opened.closed; // its last word may still be on the way
      }, CLOSED_CHECK_MS);
      return () => clearInterval(timer);
    },
  };
}
