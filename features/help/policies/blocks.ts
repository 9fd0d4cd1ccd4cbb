import type { LinkTarget } from "../../../components/text/linkTarget";

/** Part of a paragraph with its own style. */
export interface Span {
  words: string;
  emphasis?: "italic" | "bold";
  target?: LinkTarget;
}

export type PolicyText = readonly (string | Span)[];

/** Content blocks of a policy. */
export type Block =
  | { kind: "heading"; words: string }
  | { kind: "text" | "bullet" | "indented"; words: PolicyText }
  | { kind: "mail"; address: string }
  | { kind: "document"; words: string; url: string };

export interface Policy {
  title: string;
  /** Date of the last change. */
  dateLine?: string;
  blocks: readonly Block[];
}

export const italic = (words: string): Span => ({ words, emphasis: "italic" });
export const bold = (words: string): Span => ({ words, emphasis: "bold" });

export const heading = (words: string): Block => ({ kind: "heading", words });
export const text = (...words: PolicyText): Block => ({ kind: "text", words });
export const bullet = (...words: PolicyText): Block => ({ kind: "bullet", words });
export const indented = (...words: PolicyText): Block => ({ kind: "indented", words });
export const emailBlock = (address: string): Block => ({ kind: "mail", address });
export const documentBlock = (words: string, url: string): Block => ({ kind: "document", words, url });
