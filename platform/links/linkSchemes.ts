const unsafeSchemes = /^(javascript|data|blob|file|content|intent):/i;

/**
 * Returns true for links that could run scripts or read files. Removes white space and control characters first,
 * because browsers ignore them in a scheme.
 */
export const isUnsafeLink = (url: string) => unsafeSchemes.test(url.replace(/[^!-~]/g, ""));

export const isHttpUrl = (url: string) => /^https?:\/\//i.test(url);

export const isContactLink = (url: string) => /^(mailto|tel|sms):/i.test(url);
