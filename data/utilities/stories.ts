import type { CmsCollection, CollectionItem, StoryItem } from "../records/collection";
import type { CmsSection, CmsStory } from "../records/story";

interface Heading {
  story?: Partial<CmsStory> | null;
  /** Cards may show another headline than the story's own page. */
  isStoryPage?: boolean;
}

export const getStoryHeading = ({ story, isStoryPage = false }: Heading) =>
  (!isStoryPage && story?.alternative?.home?.default?.headline) || story?.headline || "";

/** As readers know it. */
export const getSectionName = (section?: CmsSection) => section?.["display-name"] || section?.name;

type WithItems = Pick<CmsCollection, "items"> | null;

/** The entry of a story that was withdrawn has none. */
const isStoryItem = (item: CollectionItem): item is StoryItem => item.type !== "collection" && Boolean(item.story);

export const getStoryItems = (collection?: WithItems) => (collection?.items ?? []).filter(isStoryItem);
export const getStoriesByCollection = (collection?: WithItems) => getStoryItems(collection).map(({ story }) => story);

export const getCollectionList = (collection?: WithItems) =>
  (collection?.items ?? []).filter((item) => item.type === "collection");

export const getAuthors = ({ authors = [] }: Partial<CmsStory>) => authors.filter(({ name }) => name);

/** A story that says nothing about its access is for subscribers. */
export const checkIfStoryIsPublic = ({ story }: { story?: Pick<CmsStory, "access"> } = {}) =>
  story?.access === null || story?.access === "public";
