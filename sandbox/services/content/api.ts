import type { CmsAuthor, CmsStory } from "../../../data/records/story";
import { content } from "../../content";
import type { SandboxState } from "../../sandboxState";
import { byDate, newestFirst, searchStories } from "../../search/storyIndex";
import type { Call } from "../../server/service";
import { toMemberRecord } from "../members";
import { getCollection, toListStory, paginate, storyById, toCollectionItem } from "./collections";
import { createLiveStories } from "./liveStories";

const notFoundResponse = (item: string) => Response.json({ error: { message: `${item} not found` } }, { status: 404 });
const inSection = (id: string) => (story: CmsStory) =>
  (story.sections ?? []).some((section) => String(section.id) === id);
const withTag = (slug: string) => (story: CmsStory) => (story.tags ?? []).some((tag) => tag.slug === slug);
const byAuthor = (id?: CmsAuthor["id"]) => (story: CmsStory) =>
  (story.authors ?? []).some((author) => author.id === id);

const findAuthor = (idOrSlug?: string) =>
  content.authors.find(({ id, slug }) => String(id) === idOrSlug || slug === idOrSlug);

function search(query: Readonly<Record<string, string>>) {
  const { q = "", tag, sort, "section-id": section } = query;
  let matches = searchStories(q).map(({ story }) => story);
  if (section) matches = matches.filter(inSection(section));
  if (tag) matches = matches.filter(withTag(tag));
  return sort === "latest-published" ? matches.sort(byDate) : matches;
}

/** Returns the stories in the same language that have the most tags in common with this story. */
function findRelatedStories(story: CmsStory, sectionId?: string) {
  const isHindi = story.url?.includes("hindi");
  const tags = new Set((story.tags ?? []).map(({ slug }) => slug));
  const getSimilarity = (other: CmsStory) =>
    (other.tags ?? []).filter(({ slug }) => tags.has(slug)).length + (sectionId && inSection(sectionId)(other) ? 2 : 0);
  return newestFirst
    .filter((other) => other.id !== story.id && other.url?.includes("hindi") === isHindi)
    .sort((a, b) => getSimilarity(b) - getSimilarity(a))
    .slice(0, 6);
}

/** The API of the content service. */
export const api = ({ accounts }: SandboxState, updateLiveStory = createLiveStories()) => ({
  "GET /api/v1/config": () => Response.json(content.config),
  "GET /api/v1/menu-groups": () => Response.json({ "menu-groups": content.menuGroups }),

  "GET /api/v1/members/me": (call: Call) => {
    const account = accounts.findBySession(call);
    if (!account) return Response.json({ error: { message: "Not logged in" } }, { status: 401 });
    const headers = { "set-cookie": accounts.createSessionCookie(account) };
    return Response.json({ data: { member: toMemberRecord(account) } }, { headers });
  },

  "GET /api/v1/collections/:slug": ({ params, query }: Call) => {
    const collection = getCollection(params.slug ?? "");
    if (!collection) return notFoundResponse("Collection");
    // A collection without items of the requested type returns all its items, such as nested collections.
    const matching = collection.items.filter(({ type }) => !query["item-type"] || type === query["item-type"]);
    const items = matching.length ? matching : collection.items;
    return Response.json({ ...collection, items: paginate(items, query), "total-count": items.length });
  },

  "GET /api/v1/advanced-search": ({ query }: Call) => {
    const matches = search(query);
    return Response.json({ items: paginate(matches, query).map(toListStory), total: matches.length });
  },

  "GET /api/v1/stories/:id": ({ params }: Call) => {
    const story = storyById.get(params.id ?? "");
    return story ? Response.json({ story: updateLiveStory(story) }) : notFoundResponse("Story");
  },

  "GET /api/v1/stories-by-slug": ({ query }: Call) => {
    const story = content.stories.find(({ slug }) => slug === query.slug);
    return story ? Response.json({ story: updateLiveStory(story) }) : notFoundResponse("Story");
  },

  "GET /api/v1/stories/:id/related-stories": ({ params, query }: Call) => {
    const story = storyById.get(params.id ?? "");
    return story
      ? Response.json({ "related-stories": findRelatedStories(story, query["section-id"]).map(toListStory) })
      : notFoundResponse("Story");
  },

  "GET /api/v1/authors": ({ query }: Call) => Response.json({ authors: paginate(content.authors, query) }),

  "GET /api/v1/authors/:id": ({ params }: Call) => {
    const author = findAuthor(params.id);
    return author ? Response.json({ author }) : notFoundResponse("Author");
  },

  "GET /api/v1/authors/:id/collection": ({ params, query }: Call) => {
    const stories = newestFirst.filter(byAuthor(findAuthor(params.id)?.id));
    return Response.json({ items: paginate(stories, query).map(toCollectionItem), "total-count": stories.length });
  },
});
