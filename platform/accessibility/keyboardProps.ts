/** Goes on what is pressed. Phones press whatever has the focus. */
export const spaceKeyProps: object = {};

/** Goes on a link within a text. Phones follow whatever has the focus. */
export const getEnterKeyProps = (_follow: (() => void) | undefined): object => ({});

/** Goes on a group of choices, and on a menu. Phones lead their arrow keys through every control. */
export const arrowKeyProps: object = {};

/** The same for controls in a table, such as the days of a month. */
export const getArrowKeyProps = (_columns: number): object => ({});

/** Goes on each control of such a group: the Tab key stops at one of them only. */
export const getTabStopProps = (_isStop: boolean): object => ({});
