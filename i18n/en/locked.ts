/** Titles of the paywall. */
export const locked = {
  story: "This story is for subscribers",
  episode: "This episode is for subscribers",
  comment: "Only subscribers can comment",
};
