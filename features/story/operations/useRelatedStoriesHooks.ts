import type { CmsStory } from "../../../data/records/story";
import { useEndpoint } from "../../../data/store/useEndpoint";

interface RelatedStoriesOptions {
  storyId?: string | null;
  /** Id of the story's first section. Undefined until the story has loaded. */
  sectionId?: number | string | null;
}

const noStories: readonly CmsStory[] = [];

export function useRelatedStoriesHooks({ storyId, sectionId }: RelatedStoriesOptions = {}) {
  const { result, refetch, isRefresh } = useEndpoint("GET_RELATED_STORIES_API", {
    id: storyId ?? null,
    defaultData: noStories,
    refetchKey: sectionId,
    buildCall: () => ({ request: { params: { storyId: storyId ?? "" }, query: { "section-id": sectionId } } }),
  });
  return { relatedStories: result, getRelatedStories: refetch, isRefresh };
}
