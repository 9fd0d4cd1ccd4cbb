/** What the content service sets for the whole app. */
export interface SiteConfig {
  layout?: { "no-of-visible-cards-in-a-blocked-story"?: number };
}

/** An entry of a menu that the editors keep. */
export interface MenuItem {
  id: number | string;
  title?: string;
  /** "section" opens a collection, "link" does what its address says. */
  "item-type"?: string;
  "collection-slug"?: string;
  url?: string;
  /** Of the entry that it stands under. */
  "parent-id"?: number | string | null;
}

/** Menus by their slug. */
export type MenuGroups = Readonly<Record<string, { items?: readonly MenuItem[] } | undefined>>;
