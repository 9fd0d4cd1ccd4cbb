import type { LinkTarget } from "../../../components/text/linkTarget";

/** Part of a paragraph with its own style or link. */
export interface TextSpan {
  content: string;
  emphasis?: "italic" | "bold";
  target?: LinkTarget;
}

export type PolicyText = readonly (string | TextSpan)[];

export type Block =
  | { kind: "heading"; content: string }
  | { kind: "text" | "bullet" | "indented"; content: PolicyText }
  | { kind: "email"; address: string }
  | { kind: "document"; linkText: string; url: string };

export interface Policy {
  title: string;
  /** Says when the policy was last changed. */
  dateLine?: string;
  blocks: readonly Block[];
}

export const italic = (content: string): TextSpan => ({ content, emphasis: "italic" });
export const bold = (content: string): TextSpan => ({ content, emphasis: "bold" });

export const heading = (content: string): Block => ({ kind: "heading", content });
export const text = (...content: PolicyText): Block => ({ kind: "text", content });
export const bullet = (...content: PolicyText): Block => ({ kind: "bullet", content });
export const indented = (...content: PolicyText): Block => ({ kind: "indented", content });
export const emailBlock = (address: string): Block => ({ kind: "email", address });
export const documentBlock = (linkText: string, url: string): Block => ({ kind: "document", linkText, url });
