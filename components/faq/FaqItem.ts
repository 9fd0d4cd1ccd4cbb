interface FaqText {
  id: number;
  /** English text: a question, or a part of an answer. */
  title: string;
  /** Hindi text. Same as `title` if there is no translation. */
  hindiTitle: string;
}

export interface FaqItem extends FaqText {
  /** Answer to the question, with one element per paragraph. */
  description?: readonly {
    id: number;
    /** Parts of the paragraph, which are joined with spaces. Parts with `onPress` are links. */
    subTexts: readonly (FaqText & { onPress?: () => void })[];
  }[];
}

/** Older form of `FaqItem`, with texts in English only. */
export interface LegacyFaqItem {
  id: number;
  /** The question. */
  title: string;
  /** Short for "description": the answer, one string per paragraph. The strings are React keys, so all must differ. */
  des: readonly string[];
}
