/** Texts of the reader mode, which shows a story without distractions. */
export const reader = {
  fontSize: "Reader Mode - Font Size",
  sizeHint: "changes the font size to {{size}}",
  unreadable: "Sorry, issue parsing {{url}}",
};
