import type { Place } from "../../../components/text/places";

/** Part of a paragraph that is set apart from it. */
export interface Span {
  words: string;
  look?: "italic" | "bold";
  to?: Place;
}

export type PolicyText = readonly (string | Span)[];

/** What the policies are made of, from top to bottom. */
export type Block =
  | { kind: "heading"; words: string }
  | { kind: "text" | "bullet" | "indented"; words: PolicyText }
  | { kind: "mail"; address: string }
  | { kind: "document"; words: string; url: string };

export interface Policy {
  title: string;
  /** The day of its last change. */
  dateLine?: string;
  blocks: readonly Block[];
}

export const italic = (words: string): Span => ({ words, look: "italic" });
export const bold = (words: string): Span => ({ words, look: "bold" });

export const heading = (words: string): Block => ({ kind: "heading", words });
export const text = (...words: PolicyText): Block => ({ kind: "text", words });
export const bullet = (...words: PolicyText): Block => ({ kind: "bullet", words });
export const indented = (...words: PolicyText): Block => ({ kind: "indented", words });
export const writeTo = (address: string): Block => ({ kind: "mail", address });
export const document = (words: string, url: string): Block => ({ kind: "document", words, url });
