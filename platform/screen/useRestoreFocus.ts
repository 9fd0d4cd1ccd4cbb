/** Restores a screen's keyboard focus when the screen that covered it closes. Phones do that themselves. */
export const useRestoreFocus = (_isFocused: boolean): void => undefined;
