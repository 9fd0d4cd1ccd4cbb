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

/** Returns one author's profile, the list of all authors, and the staff of the selected department. */
export function useAuthorDetailHooks({ authorId, type }: AuthorDetailOptions = {}) {
  const profileQuery = useTagDetailHooks({ authorId });
  const authorListQuery = useAuthorListHooks({ type });
  const [selectedTab, onTabSelect] = useState<Department>("All");

  return {
    ...profileQuery,
    authorList: authorListQuery.authorList,
    getAuthorList: authorListQuery.getAuthorList,
    isRefresh: profileQuery.isRefresh || authorListQuery.isRefresh,
    departmentList,
    selectedTab,
    onTabSelect,
    selectedAuthors: getStaff(authorListQuery.authorList.data, selectedTab),
  };
}
