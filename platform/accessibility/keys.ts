/** Goes on what is pressed. Phones press whatever has the focus. */
export const spacePresses: object = {};

/** Goes on a link within a text. Phones follow whatever has the focus. */
export const enterFollows = (_follow: (() => void) | undefined): object => ({});

/** Goes on a group of choices, and on a menu. Phones lead their arrow keys through every control. */
export const arrowsLead: object = {};

/** Goes on each control of such a group: the Tab key stops at one of them only. */
export const tabStop = (_isStop: boolean): object => ({});
