/** Every operation that a feature offers to the others. They take each other's from here, and use them inside functions only. */

export { useAuthorListHooks } from "../features/story/operations/useAuthorListHooks";
export { useGiftStoriesHook } from "../features/story/operations/useGiftStoriesHook";
export { useRelatedStoriesHooks } from "../features/story/operations/useRelatedStoriesHooks";
export { useStoriesByAdvancedSearchHooks } from "../features/story/operations/useStoriesByAdvancedSearchHooks";
export { useStoriesBySlugHooks } from "../features/story/operations/useStoriesBySlugHooks";
export { useStoriesHooks } from "../features/story/operations/useStoriesHooks";
