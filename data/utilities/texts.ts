type Empty = null | undefined | false | 0 | "";

export function trimStrings(value?: string): string;
export function trimStrings(value: string, toNumber: true): number | "";
export function trimStrings(value: string | number | Empty, toNumber?: boolean): string | number | Empty;
export function trimStrings(value: string | number | Empty = "", toNumber = false) {
  if (!value) return value;
  const text = String(value).trim();
  return toNumber ? Number(text) : text;
}

export const getTextToSlug = (text?: string | null) =>
  (text ?? "")
    .toLowerCase()
    .replace(/ /g, "-")
    .replace(/[^\w-]/g, "");

const openingTag = /<[a-z]+\d?(?:\s+[\w-]+=(?:"[^"]*"|'[^']*'))*\s*\/?>/i;
const characterReference = /&#?\w+;/;

export const isHtml = (text?: string | null) => !!text && (openingTag.test(text) || characterReference.test(text));
