/** How far down its page something lies. All story pages share these tables. */
export type Positions = Map<string, number>;

/** Of a live blog's entries, by their card. */
export const cardPosition: Positions = new Map();
/** Of the end of the text, by the story. */
export const bodyEndPosition: Positions = new Map();
