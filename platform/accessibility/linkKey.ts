/** For a link within a text: the enter key follows it. Phones do that by themselves. */
export const linkKey = (_follow: (() => void) | undefined): object | undefined => undefined;
