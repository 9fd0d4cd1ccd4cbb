import type { CmsAuthor } from "../../data/records/story";
import { useEndpoint } from "../../data/store/useEndpoint";

interface AuthorListOptions {
  /** "list" fetches the authors when the component mounts. */
  type?: string;
  authorSlug?: string | null;
  onGetAuthorInfoSuccess?(result: { authorId: CmsAuthor["id"]; authorInfo: CmsAuthor }): void;
  onGetAuthorInfoStoryError?(): void;
}

const noAuthors: readonly CmsAuthor[] = [];

/** Returns all authors. If there is an `authorSlug`, also passes that author to `onGetAuthorInfoSuccess`. */
export function useAuthorListHooks({
  type,
  authorSlug,
  onGetAuthorInfoSuccess,
  onGetAuthorInfoStoryError,
}: AuthorListOptions = {}) {
  const handleAuthorList = (authors: readonly CmsAuthor[]) => {
    if (!authorSlug) return;
    const author = authors.find(({ slug }) => slug === authorSlug);
    if (author?.id) onGetAuthorInfoSuccess?.({ authorId: author.id, authorInfo: author });
    else onGetAuthorInfoStoryError?.();
  };
  const { result, refetch, isRefresh } = useEndpoint("GET_AUTHOR_LIST_API", {
    defaultData: noAuthors,
    isEnabled: type === "list",
    refetchKey: authorSlug,
    buildCall: () => ({
      request: { query: { limit: 30000 } },
      callback: {
        successCallback: ({ data }) => handleAuthorList(data.data ?? noAuthors),
        errorCallback: () => onGetAuthorInfoStoryError?.(),
      },
    }),
  });
  return { authorList: result, getAuthorList: refetch, isRefresh };
}
