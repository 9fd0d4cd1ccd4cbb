/**
 * Does nothing on phones. In browsers, when the user returns to a screen, focuses the element that had the keyboard
 * focus there before.
 */
export const useRestoreFocus = (_isScreenFocused: boolean): void => undefined;
