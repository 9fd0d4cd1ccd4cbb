interface FaqText {
  id: number;
  title: string;
  /** Same as `title` if there is no translation. */
  hindiTitle: string;
}

/** Question with its answer in paragraphs. */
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
  title: string;
  /** Description, which is the answer in paragraphs. Each is also a React key, so no two may be the same. */
  des: readonly string[];
}
