// Slugs of collections and menus in the content service.
export const HOME_COLLECTION_NAME = "app-home";
export const HINDI_HOME_COLLECTION_NAME = "app-hindi-home";
export const VIDEO_COLLECTION_NAME = "tv";
export const HINDI_VIDEO_COLLECTION_NAME = "video-kestoria-hindi";
export const MENU_SLUG = "mobile-app-menu";
export const HINDI_MENU_SLUG = "mobile-app-hindi-menu";
/** Collection about Kesto Valdra, the programme in which users fund reporting projects. */
export const VALDRA_COLLECTION_NAME = "valdra";
export const KESTO_LEGAL_FUND_COLLECTION_NAME = "kesto-legal-fund";
export const SUBSCRIPTION_COLLECTION_NAME = "subscription";
export const SUBSCRIPTION_HINDI_COLLECTION_NAME = "subscription-hindi";
export const KESTO_EXPLAINED_COLLECTION_NAME = "kestoria-explained";

/**
 * Slugs of collections on the English home screen that contain the latest stories in both languages. The app leaves out
 * the Hindi stories in these collections.
 */
export const latestCollectionEnglishSlugs: readonly string[] = ["all-stories"];
/**
 * Slugs of collections on the Hindi home screen that contain the latest stories in both languages. The app leaves out
 * the English stories in these collections.
 */
export const latestCollectionHindiSlugs: readonly string[] = ["latest-stories"];
/** If true, all collections on the home screen are filtered by language, and English story lists hide Hindi stories. */
export const isFilterHindiStories: boolean = false;

/** Slugs of the collections without a "View all" button. */
export const DONT_SHOW_VIEW_ALL_COLLECTIONS: readonly string[] = ["top-stories", "app-editors-choice"];
