/** Every window of the browser can close without a word. */
const LOOK = 300;

/** A page of somebody else's beside the app, for the browser side alone. Null when the browser has blocked it. */
export function openForeignWindow(address = "", name = "_blank") {
  const opened = window.open(address, name, "popup,width=420,height=680");
  if (!opened) return null;
  return {
    opened,
    /** Returns how to stop waiting for it. */
    whenClosed(then: () => void) {
      let wasClosed = false;
      const look = setInterval(() => {
        if (wasClosed) {
          clearInterval(look);
          then();
        }
        wasClosed = opened.closed; // its last word may still be on the way
      }, LOOK);
      return () => clearInterval(look);
    },
  };
}
