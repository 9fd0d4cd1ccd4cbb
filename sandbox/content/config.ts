/** The content service's site configuration. */
export const config = {
  layout: { "no-of-visible-cards-in-a-blocked-story": 2 },
};
