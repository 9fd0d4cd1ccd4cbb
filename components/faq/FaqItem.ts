interface FaqText {
  id: number;
  title: string;
  /** The English one again where there is no translation. */
  hindiTitle: string;
}

/** A question, and its answer in paragraphs. */
export interface FaqItem extends FaqText {
  description?: readonly {
    id: number;
    /** Without the blanks between them. What can be pressed is a link. */
    subTexts: readonly (FaqText & { onPress?: () => void })[];
  }[];
}

/** In English alone; the answer's paragraphs differ from each other. */
export interface LegacyFaqItem {
  id: number;
  title: string;
  des: readonly string[];
}
