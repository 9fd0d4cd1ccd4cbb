import { follow, mailTo, type Place } from "../text/places";
import type { FaqItem } from "./FaqItem";

/** Texts that have a Hindi side give both; the others stay English in both editions. */
export type Words = string | { en: string; hi: string };

interface Link {
  words: Words;
  to: Place;
}

/** Without the blanks between them, so that no run after a link begins with a comma or a full stop. */
type Run = Words | Link;

export interface FaqQuestion {
  question: Words;
  /** Paragraphs: each in one piece, or in runs around a link. */
  answer: readonly (Words | readonly Run[])[];
}

export const link = (words: Words, to: Place): Link => ({ words, to });
/** An address that can be written to. */
export const mailLink = (address: string): Link => link(address, mailTo(address));

const titles = (words: Words) =>
  typeof words === "string" ? { title: words, hindiTitle: words } : { title: words.en, hindiTitle: words.hi };

const isRuns = (paragraph: Words | readonly Run[]): paragraph is readonly Run[] => Array.isArray(paragraph);

/** A text may begin or end with its link. */
const isSaid = (run: Run) => typeof run === "string" || !("en" in run) || Boolean(run.en || run.hi);

function subText(run: Run, index: number) {
  const id = index + 1;
  if (typeof run === "string" || "en" in run) return { id, ...titles(run) };
  return { id, ...titles(run.words), onPress: () => follow(run.to) };
}

/** Questions as the cards take them, numbered from one. */
export const faqItems = (questions: readonly FaqQuestion[]): readonly FaqItem[] =>
  questions.map(({ question, answer }, index) => ({
    id: index + 1,
    ...titles(question),
    description: answer.map((paragraph, at) => ({
      id: at + 1,
      subTexts: (isRuns(paragraph) ? paragraph : [paragraph]).filter(isSaid).map(subText),
    })),
  }));
