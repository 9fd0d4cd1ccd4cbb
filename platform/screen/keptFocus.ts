/** For a screen that others may cover. Phones keep by themselves what the keyboard or the screen reader was on. */
export const useKeptFocus = (_isInFront: boolean): void => undefined;
