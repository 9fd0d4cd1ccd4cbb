import { useState } from "react";

import type { CmsAuthor } from "../../data/records/story";
import { departmentList, getStaff, type Department } from "./staff";
import { useAuthorListHooks } from "./useAuthorListHooks";
import { useTagDetailHooks } from "./useTagDetailHooks";

interface AuthorDetailOptions {
  authorId?: CmsAuthor["id"];
  /** "list" fetches the staff on mount. */
  type?: string;
}

/** Returns an author's profile, and the staff by department. */
export function useAuthorDetailHooks({ authorId, type }: AuthorDetailOptions = {}) {
  const detail = useTagDetailHooks({ authorId });
  const list = useAuthorListHooks({ type });
  const [selectedTab, onTabSelect] = useState<Department>("All");

  return {
    ...detail,
    authorList: list.authorList,
    getAuthorList: list.getAuthorList,
    isRefresh: detail.isRefresh || list.isRefresh,
    departmentList,
    selectedTab,
    onTabSelect,
    selectedAuthors: getStaff(list.authorList.data, selectedTab),
  };
}
