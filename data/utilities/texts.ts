type EmptyValue = null | undefined | false | 0 | "";

export function trimStrings(value?: string): string;
export function trimStrings(value: string, toNumber: true): number | "";
export function trimStrings(value: string | number | EmptyValue, toNumber?: boolean): string | number | EmptyValue;
export function trimStrings(value: string | number | EmptyValue = "", toNumber = false) {
  if (!value) return value;
  const text = String(value).trim();
  return toNumber ? Number(text) : text;
}

export const getTextToSlug = (text?: string | null) =>
  (text ?? "")
    .toLowerCase()
    .replace(/ /g, "-")
    .replace(/[^\w-]/g, "");

const openingTagPattern = /<[a-z]+\d?(?:\s+[\w-]+=(?:"[^"]*"|'[^']*'))*\s*\/?>/i;
const characterReferencePattern = /&#?\w+;/;

export const isHtml = (text?: string | null) =>
  !!text && (openingTagPattern.test(text) || characterReferencePattern.test(text));
