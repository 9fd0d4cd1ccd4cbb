/** Settings from the content service. */
export interface SiteConfig {
  layout?: { "no-of-visible-cards-in-a-blocked-story"?: number };
}

/** Entry of a menu that the editors maintain. */
export interface MenuItem {
  id: number | string;
  title?: string;
  /** "section" opens a collection, "link" opens `url`. */
  "item-type"?: string;
  "collection-slug"?: string;
  url?: string;
  "parent-id"?: number | string | null;
}

/** All menus of the app, by slug. The content service calls each menu a "menu group". */
export type MenuGroups = Readonly<Record<string, { items?: readonly MenuItem[] } | undefined>>;
