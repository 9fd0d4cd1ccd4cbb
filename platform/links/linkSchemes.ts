const unsafeSchemes = /^(javascript|data|blob|file|content|intent):/i;

/**
 * Returns true for links that could run scripts or read files. Ignores white space and control characters, as browsers do: for them, "java script:" with a tab or line break in the middle is the same as "javascript:".
 */
export const isUnsafeLink = (url: string) => unsafeSchemes.test(url.replace(/[^!-~]/g, ""));

export const isHttpUrl = (url: string) => /^https?:\/\//i.test(url);

export const isContactLink = (url: string) => /^(mailto|tel|sms):/i.test(url);
