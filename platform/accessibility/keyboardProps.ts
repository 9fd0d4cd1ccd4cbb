// Keyboard support that browsers lack. Phones have it built in, so these props are empty here.

/** For radio buttons, checkboxes and switches: the space bar presses them. */
export const spaceKeyProps: object = {};

/** For a link inside a text: the Enter key opens it. */
export const getEnterKeyProps = (_onPress: (() => void) | undefined): object => ({});

/** For a radio group or menu: the arrow keys move the focus between its options. */
export const arrowKeyProps: object = {};

/** For options in a grid, such as the days of a month: the arrow keys move the focus in all four directions. */
export const getArrowKeyProps = (_columnCount: number): object => ({});

/** For the options of a radio group or menu: the Tab key only stops at the option for which `isTabStop` is true. */
export const getTabStopProps = (_isTabStop: boolean): object => ({});
