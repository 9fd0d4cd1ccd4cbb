/** Texts of the reader mode, which shows only a story's text. */
export const reader = {
  fontSize: "Reader Mode - Font Size",
  sizeHint: "changes the font size to {{size}}",
  unreadable: "Sorry, issue parsing {{url}}",
};
