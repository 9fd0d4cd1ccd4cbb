/** True in browsers, which keep the visible content in place when content is added above it. False on phones. */
export const hasScrollAnchoring = false;
