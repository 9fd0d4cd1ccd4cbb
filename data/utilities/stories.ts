import type { CmsCollection, CollectionItem, StoryItem } from "../records/collection";
import type { CmsSection, CmsStory } from "../records/story";

interface HeadingOptions {
  story?: Partial<CmsStory> | null;
  /** Cards may show another headline than the story's own page. */
  isStoryPage?: boolean;
}

export const getStoryHeading = ({ story, isStoryPage = false }: HeadingOptions) =>
  (!isStoryPage && story?.alternative?.home?.default?.headline) || story?.headline || "";

/** As readers know it. */
export const getSectionName = (section?: CmsSection) => section?.["display-name"] || section?.name;

type MaybeCollection = Pick<CmsCollection, "items"> | null;

/** The entry of a story that was withdrawn has none. */
const isStoryItem = (item: CollectionItem): item is StoryItem => item.type !== "collection" && Boolean(item.story);

export const getStoryItems = (collection?: MaybeCollection) => (collection?.items ?? []).filter(isStoryItem);
export const getStoriesByCollection = (collection?: MaybeCollection) =>
  getStoryItems(collection).map(({ story }) => story);

export const getCollectionList = (collection?: MaybeCollection) =>
  (collection?.items ?? []).filter((item) => item.type === "collection");

export const getAuthors = ({ authors = [] }: Partial<CmsStory>) => authors.filter(({ name }) => name);

/** A story that says nothing about its access is for subscribers. */
export const checkIfStoryIsPublic = ({ story }: { story?: Pick<CmsStory, "access"> } = {}) =>
  story?.access === null || story?.access === "public";
