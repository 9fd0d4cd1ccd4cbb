/** For a screen that others may cover. Phones keep by themselves what the keyboard or the screen reader was on. */
export const useRestoreFocus = (_isFocused: boolean): void => undefined;
