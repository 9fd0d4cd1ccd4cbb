interface FaqText {
  id: number;
  title: string;
  /** Same as `title` if there is no translation. */
  hindiTitle: string;
}

/** Question with its answer in paragraphs. */
export interface FaqItem extends FaqText {
  description?: readonly {
    id: number;
    /** Parts of the paragraph, which are joined with spaces. Parts with `onPress` are links. */
    subTexts: readonly (FaqText & { onPress?: () => void })[];
  }[];
}

/** English only. The paragraphs of an answer are also its React keys, so they must differ. */
export interface LegacyFaqItem {
  id: number;
  title: string;
  des: readonly string[];
}
