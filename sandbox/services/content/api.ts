/*
 * Answers the app's requests for stories, collections, authors and the logged-in member. Handlers
 * look up or filter the shared content, cut out the requested page, and then convert its items to
 * the format of the list. Single stories instead pass through `updateLiveStory`, which both story
 * endpoints share, so they use the same updater. Only the member endpoint depends on the accounts
 * in the sandbox state.
 */
import type { CmsAuthor, CmsStory } from "../../../data/records/story";
import { content } from "../../content";
import type { SandboxState } from "../../sandboxState";
import { compareByDate, storiesNewestFirst, searchStories } from "../../search/storyIndex";
import type { ServiceRequest } from "../../server/service";
import { toMemberRecord } from "../members";
import { getCollection, toListStory, paginate, storyById, toCollectionItem } from "./collections";
import { createLiveStoryUpdater } from "./liveStories";

const notFoundResponse = (item: string) => Response.json({ error: { message: `${item} not found` } }, { status: 404 });
/**
 * Compares IDs as text, because the one from the query is always a string.
 */
const isInSection = (id: string) => (story: CmsStory) =>
  (story.sections ?? []).some((section) => String(section.id) === id);
const hasTag = (slug: string) => (story: CmsStory) => (story.tags ?? []).some((tag) => tag.slug === slug);
const isByAuthor = (id?: CmsAuthor["id"]) => (story: CmsStory) =>
  (story.authors ?? []).some((author) => author.id === id);

/**
 * The same route parameter can hold an ID or a slug.
 */
const findAuthor = (idOrSlug?: string) =>
  content.authors.find(({ id, slug }) => String(id) === idOrSlug || slug === idOrSlug);

/**
 * The conditions add up: a story must match the text, the section and the tag. Without a text, the
 * search returns all stories, so the other filters also work alone.
 */
function findStories(query: Readonly<Record<string, string>>) {
  const { q = "", tag, sort, "section-id": sectionId } = query;
  // `map` creates a new array, so the sorting below can't change a shared list.
  let matches = searchStories(q).map(({ story }) => story);
  if (sectionId) matches = matches.filter(isInSection(sectionId));
  if (tag) matches = matches.filter(hasTag(tag));
  // Without this sort order, the best match stays first.
  return sort === "latest-published" ? matches.sort(compareByDate) : matches;
}

/** Returns the stories in the same language that have the most tags in common with this story. */
function findRelatedStories(story: CmsStory, sectionId?: string) {
  // The URL tells the language. Stories without a URL are only related to others without one.
  const isHindi = story.url?.includes("hindi");
  const tags = new Set((story.tags ?? []).map(({ slug }) => slug));
  // Each common tag counts 1 and the requested section counts 2, so two common tags in that
  // section give 4.
  const getSimilarity = (candidate: CmsStory) =>
    (candidate.tags ?? []).filter(({ slug }) => tags.has(slug)).length +
    (sectionId && isInSection(sectionId)(candidate) ? 2 : 0);
  // `filter` makes a copy that can be sorted. Sorting is stable, so equally similar stories stay
  // newest first. Stories with nothing in common can still fill up the six places.
  return storiesNewestFirst
    .filter((candidate) => candidate.id !== story.id && candidate.url?.includes("hindi") === isHindi)
    .sort((a, b) => getSimilarity(b) - getSimilarity(a))
    .slice(0, 6);
}

/** Endpoints of the content service's API. */
export const contentApi = ({ accounts }: SandboxState, updateLiveStory = createLiveStoryUpdater()) => ({
  "GET /api/v1/config": () => Response.json(content.config),
  "GET /api/v1/menu-groups": () => Response.json({ "menu-groups": content.menuGroups }),

  "GET /api/v1/members/me": (request: ServiceRequest) => {
    const account = accounts.findBySession(request);
    if (!account) return Response.json({ error: { message: "Not logged in" } }, { status: 401 });
    // Each successful request sets the session cookie again.
    const headers = { "set-cookie": accounts.createSessionCookie(account) };
    return Response.json({ data: { member: toMemberRecord(account) } }, { headers });
  },

  "GET /api/v1/collections/:slug": ({ params, query }: ServiceRequest) => {
    const collection = getCollection(params.slug ?? "");
    if (!collection) return notFoundResponse("Collection");
    // If no item has the requested type, return all items: the collection may contain only nested collections.
    const matchingItems = collection.items.filter(({ type }) => !query["item-type"] || type === query["item-type"]);
    const items = matchingItems.length ? matchingItems : collection.items;
    // `items` comes after the spread to replace the full list with one page. The count is that of
    // all pages.
    return Response.json({ ...collection, items: paginate(items, query), "total-count": items.length });
  },

  "GET /api/v1/advanced-search": ({ query }: ServiceRequest) => {
    const matches = findStories(query);
    // Counts the matches before paging, but converts only the stories of the page.
    return Response.json({ items: paginate(matches, query).map(toListStory), total: matches.length });
  },

  "GET /api/v1/stories/:id": ({ params }: ServiceRequest) => {
    const story = storyById.get(params.id ?? "");
    return story ? Response.json({ story: updateLiveStory(story) }) : notFoundResponse("Story");
  },

  "GET /api/v1/stories-by-slug": ({ query }: ServiceRequest) => {
    const story = content.stories.find(({ slug }) => slug === query.slug);
    return story ? Response.json({ story: updateLiveStory(story) }) : notFoundResponse("Story");
  },

  "GET /api/v1/stories/:id/related-stories": ({ params, query }: ServiceRequest) => {
    // The route for a single story can't catch this path, because `:id` never includes a slash.
    const story = storyById.get(params.id ?? "");
    return story
      ? Response.json({ "related-stories": findRelatedStories(story, query["section-id"]).map(toListStory) })
      : notFoundResponse("Story");
  },

  "GET /api/v1/authors": ({ query }: ServiceRequest) => Response.json({ authors: paginate(content.authors, query) }),

  "GET /api/v1/authors/:id": ({ params }: ServiceRequest) => {
    const author = findAuthor(params.id);
    return author ? Response.json({ author }) : notFoundResponse("Author");
  },

  "GET /api/v1/authors/:id/collection": ({ params, query }: ServiceRequest) => {
    // An unknown author has the ID undefined here, which matches no author with an ID. The
    // response is then an empty list instead of a 404.
    const stories = storiesNewestFirst.filter(isByAuthor(findAuthor(params.id)?.id));
    return Response.json({ items: paginate(stories, query).map(toCollectionItem), "total-count": stories.length });
  },
});
