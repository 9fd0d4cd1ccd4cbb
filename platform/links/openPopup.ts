/** Browsers send no event when a popup closes, so check at this interval. */
const CLOSED_CHECK_MS = 300;

/** Opens an external page in a popup. Only for browsers. Returns null if the browser blocks it. */
export function openPopup(url = "", name = "_blank") {
  const popup = window.open(url, name, "popup,width=420,height=680");
  if (!popup) return null;
  return {
    window: popup,
    /** Returns a function that stops waiting. */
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
