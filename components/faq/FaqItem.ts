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

/** Question in English only. Each paragraph in `des` is also used as its React key, so no two may be the same. */
export interface LegacyFaqItem {
  id: number;
  title: string;
  des: readonly string[];
}
