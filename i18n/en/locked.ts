/** Titles of the paywall, by what is locked for users without a subscription. */
export const locked = {
  story: "This story is for subscribers",
  episode: "This episode is for subscribers",
  comment: "Only subscribers can comment",
};
