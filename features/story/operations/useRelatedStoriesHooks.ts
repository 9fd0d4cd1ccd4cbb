import type { CmsStory } from "../../../data/records/story";
import { useAnswer } from "../../../data/store/useAnswer";

interface StoryAsked {
  storyId?: string | null;
  /** Of the story's first section, once it is known. */
  sectionId?: number | string | null;
}

const none: readonly CmsStory[] = [];

/** What to read after a story. */
export function useRelatedStoriesHooks({ storyId, sectionId }: StoryAsked = {}) {
  const { answer, load, isRefresh } = useAnswer("GET_RELATED_STORIES_API", {
    of: storyId ?? null,
    empty: none,
    occasion: sectionId,
    ask: () => ({ request: { params: { storyId: storyId ?? "" }, query: { "section-id": sectionId } } }),
  });
  return { relatedStories: answer, getRelatedStories: load, isRefresh };
}
