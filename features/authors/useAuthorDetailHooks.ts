import { useState } from "react";

import type { CmsAuthor } from "../../data/records/story";
import { departmentList, getStaff, type Department } from "./staff";
import { useAuthorListHooks } from "./useAuthorListHooks";
import { useTagDetailHooks } from "./useTagDetailHooks";

interface AuthorDetailOptions {
  authorId?: CmsAuthor["id"];
  /** "list" fetches the staff when the component mounts. */
  type?: string;
}

/** Returns an author's profile, and the staff by department. */
export function useAuthorDetailHooks({ authorId, type }: AuthorDetailOptions = {}) {
  const authorRequest = useTagDetailHooks({ authorId });
  const staffRequest = useAuthorListHooks({ type });
  const [selectedTab, onTabSelect] = useState<Department>("All");

  return {
    ...authorRequest,
    authorList: staffRequest.authorList,
    getAuthorList: staffRequest.getAuthorList,
    isRefresh: authorRequest.isRefresh || staffRequest.isRefresh,
    departmentList,
    selectedTab,
    onTabSelect,
    selectedAuthors: getStaff(staffRequest.authorList.data, selectedTab),
  };
}
