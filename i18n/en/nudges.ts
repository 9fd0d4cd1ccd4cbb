/** Around invitations to subscribe or to give, whose own words stand in their table; and the question to update. */
export const nudges = {
  skip: "Skip for now",
  subscribeHint: "Press this to subscribe.",
  openHint: "Opens the related page.",

  updateTitle: "Update Available",
  updateText:
    "A new version of the app is available. Please update to version {{version}} for a better user experience.",
  update: "Update",
};
