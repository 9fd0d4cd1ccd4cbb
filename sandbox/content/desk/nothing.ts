/** How services write what they don't have. The app never sees it: to its records such a field is missing. */
export const nothing = null as unknown as undefined;
