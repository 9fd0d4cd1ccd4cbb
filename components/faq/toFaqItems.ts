import { openLinkTarget, toMailLink, type LinkTarget } from "../text/linkTarget";
import type { FaqItem } from "./FaqItem";

/** A plain string is shown in both languages. */
export type LocalizedText = string | { en: string; hi: string };

interface FaqLink {
  text: LocalizedText;
  target: LinkTarget;
}

/** Part of a paragraph. Parts are joined with a space, so no part may start with a comma or a full stop. */
type ParagraphPart = LocalizedText | FaqLink;

/** Question with its answer. `toFaqItems` converts it for the FAQ cards. */
export interface FaqQuestion {
  question: LocalizedText;
  /** One element per paragraph: a text, or several parts if the paragraph contains a link. */
  answer: readonly (LocalizedText | readonly ParagraphPart[])[];
}

export const createLink = (text: LocalizedText, target: LinkTarget): FaqLink => ({ text, target });
export const createEmailLink = (email: string): FaqLink => createLink(email, toMailLink(email));

const toFaqText = (text: LocalizedText) =>
  typeof text === "string" ? { title: text, hindiTitle: text } : { title: text.en, hindiTitle: text.hi };

const hasParts = (paragraph: LocalizedText | readonly ParagraphPart[]): paragraph is readonly ParagraphPart[] =>
  Array.isArray(paragraph);

/**
 * Returns false for empty parts. Texts are split at their links, so a text that starts with a link has an empty first
 * part.
 */
const hasText = (part: ParagraphPart) => typeof part === "string" || !("en" in part) || Boolean(part.en || part.hi);

function toNumberedPart(part: ParagraphPart, index: number) {
  const id = index + 1;
  if (typeof part === "string" || "en" in part) return { id, ...toFaqText(part) };
  return { id, ...toFaqText(part.text), onPress: () => openLinkTarget(part.target) };
}

/** Converts questions for the FAQ cards and numbers them from 1. */
export const toFaqItems = (questions: readonly FaqQuestion[]): readonly FaqItem[] =>
  questions.map(({ question, answer }, index) => ({
    id: index + 1,
    ...toFaqText(question),
    description: answer.map((paragraph, paragraphIndex) => ({
      id: paragraphIndex + 1,
      subTexts: (hasParts(paragraph) ? paragraph : [paragraph]).filter(hasText).map(toNumberedPart),
    })),
  }));
