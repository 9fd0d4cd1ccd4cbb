/** True if the platform keeps the visible text in place when content is added above it. */
export const hasScrollAnchoring = false;
