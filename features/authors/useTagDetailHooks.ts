import type { CmsAuthor } from "../../data/records/story";
import { useAnswer } from "../../data/store/useAnswer";

const nobody: Partial<CmsAuthor> = {};

/** One author's record. */
export function useTagDetailHooks({ authorId }: { authorId?: CmsAuthor["id"] } = {}) {
  const { answer, load, isRefresh } = useAnswer("GET_AUTHOR_DETAIL_API", {
    of: authorId ?? null,
    empty: nobody,
    ask: () => ({ request: { params: { authorId: authorId ?? "" } } }),
  });
  return { authorDetail: answer, getAuthorDetail: load, isRefresh };
}
