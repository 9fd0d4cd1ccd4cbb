/**
 * The browser lays out no covered screen, and reports no height for its lists and their rows. They would drop rows for
 * that, and draw them anew when the reader comes back. This has to run before anything is measured.
 */
window.ResizeObserver = class extends ResizeObserver {
  constructor(callback: ResizeObserverCallback) {
    super((entries, observer) => {
      const shown = entries.filter(({ target }) => target.getClientRects().length);
      if (shown.length) callback(shown, observer);
    });
  }
};
