/** An author, section, video show or podcast show. Video shows are sections, so they have a `section_id`. */
export interface FollowItem {
  author_id?: number | string;
  section_id?: number | string;
  /** Id of a podcast show. Authors and sections have their own id fields. */
  id?: number | string;
  name?: string;
  /** Name of a podcast show. */
  title?: string;
  is_followed?: boolean | number;
}

/** One page of a paginated list of authors, sections or shows that the user can follow. */
export interface FollowPage {
  items?: readonly FollowItem[];
  next_page?: number | string | null;
}
