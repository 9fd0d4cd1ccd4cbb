// Props that add missing keyboard support in browsers. Phones have it built in, so all props are empty in this file.

/** For radio buttons, checkboxes and switches. In browsers, makes the space bar press them. */
export const spaceKeyProps: object = {};

/** For a link inside a text. In browsers, makes the Enter key open it. */
export const getEnterKeyProps = (_onPress: (() => void) | undefined): object => ({});

/** For a radio group or menu. In browsers, makes the arrow keys move the focus between its options. */
export const listArrowKeyProps: object = {};

/**
 * For options in a grid, such as the days of a month. In browsers, makes the arrow keys move the focus up, down, left
 * and right.
 */
export const getGridArrowKeyProps = (_columnCount: number): object => ({});

/**
 * For the options of a radio group or menu. In browsers, makes the Tab key only stop at the option for which
 * `isTabStop` is true.
 */
export const getTabStopProps = (_isTabStop: boolean): object => ({});
