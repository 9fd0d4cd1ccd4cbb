/** Whoever a reader can follow. A video show is a section of the website; a podcast show comes as its own record. */
export interface FollowItem {
  author_id?: number | string;
  section_id?: number | string;
  id?: number | string;
  name?: string;
  /** Of a podcast show. */
  title?: string;
  is_followed?: boolean | number;
}

export interface FollowPage {
  items?: readonly FollowItem[];
  next_page?: number | string | null;
}
