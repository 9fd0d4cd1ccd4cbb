/** Reading mode for stories. */
export const reader = {
  fontSize: "Reader Mode - Font Size",
  sizeHint: "changes the font size to {{size}}",
  unreadable: "Sorry, issue parsing {{url}}",
};
