/**
 * The null that services send for missing values. Its type is undefined, because the app removes null from responses.
 */
export const nullField = null as unknown as undefined;
