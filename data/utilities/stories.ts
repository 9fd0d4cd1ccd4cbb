import type { CmsCollection } from "../records/collection";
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

export const getStoriesByCollection = (collection?: WithItems) =>
  (collection?.items ?? []).flatMap((item) => (item.type === "story" ? item.story : []));

export const getCollectionList = (collection?: WithItems) =>
  (collection?.items ?? []).filter((item) => item.type === "collection");

export const authorsOf = ({ authors = [] }: Partial<CmsStory>) => authors.filter(({ name }) => name);

/** A story that says nothing about its access is for subscribers. */
export const checkIfStoryIsPublic = ({ story }: { story?: Pick<CmsStory, "access"> } = {}) =>
  story?.access === null || story?.access === "public";
