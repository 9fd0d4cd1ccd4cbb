const refused = /^(javascript|data|blob|file|content|intent):/i;

/** Links that could run script or read files. Browsers skip white space and control characters in a scheme. */
export const isUnsafeLink = (url: string) => refused.test(url.replace(/[^!-~]/g, ""));

/** The address of a page. */
export const isHttpUrl = (url: string) => /^https?:\/\//i.test(url);

/** Every phone and browser knows these. */
export const isContactLink = (url: string) => /^(mailto|tel|sms):/i.test(url);
