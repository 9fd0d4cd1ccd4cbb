import { openLinkTarget, toMailLink, type LinkTarget } from "../text/linkTarget";
import type { FaqItem } from "./FaqItem";

/** Texts that have a Hindi side give both; the others stay English in both editions. */
export type LocalizedText = string | { en: string; hi: string };

interface FaqLink {
  text: LocalizedText;
  to: LinkTarget;
}

/** Without the blanks between them, so that no run after a link begins with a comma or a full stop. */
type Run = LocalizedText | FaqLink;

export interface FaqQuestion {
  question: LocalizedText;
  /** Paragraphs: each in one piece, or in runs around a link. */
  answer: readonly (LocalizedText | readonly Run[])[];
}

export const link = (text: LocalizedText, to: LinkTarget): FaqLink => ({ text, to });
/** An address that can be written to. */
export const emailLink = (address: string): FaqLink => link(address, toMailLink(address));

const toTitles = (words: LocalizedText) =>
  typeof words === "string" ? { title: words, hindiTitle: words } : { title: words.en, hindiTitle: words.hi };

const isRuns = (paragraph: LocalizedText | readonly Run[]): paragraph is readonly Run[] => Array.isArray(paragraph);

/** A text may begin or end with its link. */
const hasText = (run: Run) => typeof run === "string" || !("en" in run) || Boolean(run.en || run.hi);

function toSubText(run: Run, index: number) {
  const id = index + 1;
  if (typeof run === "string" || "en" in run) return { id, ...toTitles(run) };
  return { id, ...toTitles(run.text), onPress: () => openLinkTarget(run.to) };
}

/** Questions as the cards take them, numbered from one. */
export const toFaqItems = (questions: readonly FaqQuestion[]): readonly FaqItem[] =>
  questions.map(({ question, answer }, index) => ({
    id: index + 1,
    ...toTitles(question),
    description: answer.map((paragraph, at) => ({
      id: at + 1,
      subTexts: (isRuns(paragraph) ? paragraph : [paragraph]).filter(hasText).map(toSubText),
    })),
  }));
