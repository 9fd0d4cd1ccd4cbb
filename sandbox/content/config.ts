/** Site configuration of the content service. */
export const config = {
  layout: { "no-of-visible-cards-in-a-blocked-story": 2 },
};
