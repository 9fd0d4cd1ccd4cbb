/** A missing value in a response. Typed as undefined, because the app removes null from responses. */
export const nullField = null as unknown as undefined;
