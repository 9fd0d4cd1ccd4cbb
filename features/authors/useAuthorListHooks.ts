import type { CmsAuthor } from "../../data/records/story";
import { useAnswer } from "../../data/store/useAnswer";

interface AuthorAsked {
  /** "list" asks for the authors by itself. */
  type?: string;
  authorSlug?: string | null;
  onGetAuthorInfoSuccess?(found: { authorId: CmsAuthor["id"]; authorInfo: CmsAuthor }): void;
  onGetAuthorInfoStoryError?(): void;
}

const none: readonly CmsAuthor[] = [];

/** Every author, and the one behind an address of the site. */
export function useAuthorListHooks({
  type,
  authorSlug,
  onGetAuthorInfoSuccess,
  onGetAuthorInfoStoryError,
}: AuthorAsked = {}) {
  const tellAuthor = (authors: readonly CmsAuthor[]) => {
    if (!authorSlug) return;
    const author = authors.find(({ slug }) => slug === authorSlug);
    if (author?.id) onGetAuthorInfoSuccess?.({ authorId: author.id, authorInfo: author });
    else onGetAuthorInfoStoryError?.();
  };
  const { answer, load, isRefresh } = useAnswer("GET_AUTHOR_LIST_API", {
    empty: none,
    isAsked: type === "list",
    occasion: authorSlug,
    ask: () => ({
      request: { query: { limit: 30000 } },
      callback: {
        successCallback: ({ data }) => tellAuthor(data.data ?? none),
        errorCallback: () => onGetAuthorInfoStoryError?.(),
      },
    }),
  });
  return { authorList: answer, getAuthorList: load, isRefresh };
}
