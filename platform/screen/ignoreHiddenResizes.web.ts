/**
 * Browsers report a height of 0 for the lists on a covered screen. The lists would then unmount rows and render them
 * again when the user returns, so ignore these events. Must run before anything is measured.
 */
window.ResizeObserver = class extends ResizeObserver {
  constructor(callback: ResizeObserverCallback) {
    super((entries, observer) => {
      const visibleEntries = entries.filter(({ target }) => target.getClientRects().length);
      if (visibleEntries.length) callback(visibleEntries, observer);
    });
  }
};
