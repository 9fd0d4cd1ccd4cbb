/**
 * Ignores resizes of hidden elements. When a screen is covered by another one, browsers report a height of 0 for its
 * lists, which would then unmount their rows. Must run before the app measures anything.
 */
window.ResizeObserver = class extends ResizeObserver {
  constructor(callback: ResizeObserverCallback) {
    super((entries, observer) => {
      const visibleEntries = entries.filter(({ target }) => target.getClientRects().length);
      if (visibleEntries.length) callback(visibleEntries, observer);
    });
  }
};
