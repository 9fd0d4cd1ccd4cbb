// Slugs of collections and menus in the content service. A `COLLECTION_NAME` is also a slug.
export const HOME_COLLECTION_NAME = "app-home";
export const HINDI_HOME_COLLECTION_NAME = "app-hindi-home";
export const VIDEO_COLLECTION_NAME = "tv";
export const HINDI_VIDEO_COLLECTION_NAME = "video-kestoria-hindi";
export const MENU_SLUG = "mobile-app-menu";
export const HINDI_MENU_SLUG = "mobile-app-hindi-menu";
/** Collection about Kesto Valdra, the programme in which users fund reporting projects. */
export const VALDRA_COLLECTION_NAME = "valdra";
export const KESTO_LEGAL_FUND_COLLECTION_NAME = "kesto-legal-fund";
/** Collection with the stories on the subscription screen. */
export const SUBSCRIPTION_COLLECTION_NAME = "subscription";
export const SUBSCRIPTION_HINDI_COLLECTION_NAME = "subscription-hindi";
/** Collection of stories that explain the news. "Kesto" is short for Kestoria. */
export const KESTO_EXPLAINED_COLLECTION_NAME = "kestoria-explained";

/** Slugs of collections on the English home screen with the latest stories. The app removes Hindi stories from them. */
export const latestCollectionEnglishSlugs: readonly string[] = ["all-stories"];
/** Slugs of collections on the Hindi home screen with the latest stories. The app removes English stories from them. */
export const latestCollectionHindiSlugs: readonly string[] = ["latest-stories"];
/** If true, English story lists hide Hindi stories, and all home screen collections are filtered by language. */
export const isFilterHindiStories: boolean = false;

/** Slugs of the collections without a "View all" button. */
export const DONT_SHOW_VIEW_ALL_COLLECTIONS: readonly string[] = ["top-stories", "app-editors-choice"];
