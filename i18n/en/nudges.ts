/**
 * Buttons of the nudges, which suggest a subscription or a product, and texts of the app update dialog. The titles and
 * texts of the nudges are in `notificationEventConfig`.
 */
export const nudges = {
  skip: "Skip for now",
  subscribeHint: "Press this to subscribe.",
  openHint: "Opens the related page.",

  updateTitle: "Update Available",
  updateText:
    "A new version of the app is available. Please update to version {{version}} for a better user experience.",
  update: "Update",
};
