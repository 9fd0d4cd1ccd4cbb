/** True if the platform itself keeps the visible content in place when other content is added above it. */
export const hasScrollAnchoring = false;
