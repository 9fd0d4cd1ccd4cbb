/** Interval for checking whether a popup has closed. Browsers have no event for that. */
const CLOSED_CHECK_MS = 300;

/** Opens an external page in a popup of the browser. Returns null if the browser blocks popups. */
export function openPopup(url = "", name = "_blank") {
  const popup = window.open(url, name, "popup,width=420,height=680");
  if (!popup) return null;
  return {
    window: popup,
    /** Calls the callback when the popup has closed. Returns an unsubscribe function. */
    onClosed(callback: () => void) {
      let wasClosed = false;
      const timer = setInterval(() => {
        if (wasClosed) {
          clearInterval(timer);
          callback();
        }
        wasClosed = popup.closed; // wait for one more interval: the popup's last message may still arrive
      }, CLOSED_CHECK_MS);
      return () => clearInterval(timer);
    },
  };
}
