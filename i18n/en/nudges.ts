/** Nudges and the app update dialog. The campaign texts of the nudges are in `nudgeTable`. */
export const nudges = {
  skip: "Skip for now",
  subscribeHint: "Press this to subscribe.",
  openHint: "Opens the related page.",

  updateTitle: "Update Available",
  updateText:
    "A new version of the app is available. Please update to version {{version}} for a better user experience.",
  update: "Update",
};
