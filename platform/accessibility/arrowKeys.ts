/** For a view whose controls lie one above the other: arrows lead from one to the next. Phones do it by themselves. */
export const arrowKeys: object = {};
