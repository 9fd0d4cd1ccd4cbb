import { useState } from "react";

import type { CmsAuthor } from "../../data/records/story";
import { departmentList, getStaff, type Department } from "./staff";
import { useAuthorListHooks } from "./useAuthorListHooks";
import { useTagDetailHooks } from "./useTagDetailHooks";

interface AuthorDetailOptions {
  authorId?: CmsAuthor["id"];
  /** "list" fetches the author list when the component mounts. */
  type?: string;
}

/** Returns one author's profile, and the author list, which contains all staff by department. */
export function useAuthorDetailHooks({ authorId, type }: AuthorDetailOptions = {}) {
  const authorResult = useTagDetailHooks({ authorId });
  const authorListResult = useAuthorListHooks({ type });
  const [selectedTab, onTabSelect] = useState<Department>("All");

  return {
    ...authorResult,
    authorList: authorListResult.authorList,
    getAuthorList: authorListResult.getAuthorList,
    isRefresh: authorResult.isRefresh || authorListResult.isRefresh,
    departmentList,
    selectedTab,
    onTabSelect,
    selectedAuthors: getStaff(authorListResult.authorList.data, selectedTab),
  };
}
