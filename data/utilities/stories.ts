import type { CmsCollection, CollectionItem, StoryItem } from "../records/collection";
import type { CmsSection, CmsStory } from "../records/story";

interface HeadingOptions {
  story?: Partial<CmsStory> | null;
  /** True to get the headline for the story page. Cards may show a different headline. */
  isStoryPage?: boolean;
}

export const getStoryHeading = ({ story, isStoryPage = false }: HeadingOptions) =>
  (!isStoryPage && story?.alternative?.home?.default?.headline) || story?.headline || "";

export const getSectionName = (section?: CmsSection) => section?.["display-name"] || section?.name;

type MaybeCollection = Pick<CmsCollection, "items"> | null;

/** Entries of withdrawn stories have no `story`. */
const isStoryItem = (item: CollectionItem): item is StoryItem => item.type !== "collection" && Boolean(item.story);

export const getStoryItems = (collection?: MaybeCollection) => (collection?.items ?? []).filter(isStoryItem);
export const getStoriesByCollection = (collection?: MaybeCollection) =>
  getStoryItems(collection).map(({ story }) => story);

/** Returns the collections that are listed in another collection. */
export const getCollectionList = (collection?: MaybeCollection) =>
  (collection?.items ?? []).filter((item) => item.type === "collection");

export const getAuthors = ({ authors = [] }: Partial<CmsStory>) => authors.filter(({ name }) => name);

/** A story is public if its `access` is "public" or null. If the field is missing, the story is for subscribers. */
export const checkIfStoryIsPublic = ({ story }: { story?: Pick<CmsStory, "access"> } = {}) =>
  story?.access === null || story?.access === "public";
