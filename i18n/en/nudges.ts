/** Nudges and the app update dialog. The texts of each nudge are in `notificationEventConfig`. */
export const nudges = {
  skip: "Skip for now",
  subscribeHint: "Press this to subscribe.",
  openHint: "Opens the related page.",

  updateTitle: "Update Available",
  updateText:
    "A new version of the app is available. Please update to version {{version}} for a better user experience.",
  update: "Update",
};
