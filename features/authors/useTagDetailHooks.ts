import type { CmsAuthor } from "../../data/records/story";
import { useEndpoint } from "../../data/store/useEndpoint";

const emptyAuthor: Partial<CmsAuthor> = {};

/** Despite its name, fetches the profile of an author, not of a tag. */
export function useTagDetailHooks({ authorId }: { authorId?: CmsAuthor["id"] } = {}) {
  const { result, refetch, isRefresh } = useEndpoint("GET_AUTHOR_DETAIL_API", {
    id: authorId ?? null,
    defaultData: emptyAuthor,
    buildCall: () => ({ request: { params: { authorId: authorId ?? "" } } }),
  });
  return { authorDetail: result, getAuthorDetail: refetch, isRefresh };
}
