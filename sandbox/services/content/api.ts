import type { CmsAuthor, CmsStory } from "../../../data/records/story";
import { content } from "../../content";
import type { Call } from "../../server/service";
import type { World } from "../../world";
import { memberRecord } from "../members";
import { collectionOf, inList, pageOf, storyById, storyItem } from "./collections";

const missing = (what: string) => Response.json({ error: { message: `${what} not found` } }, { status: 404 });
const published = (story: CmsStory) => Number(new Date(story["first-published-at"] ?? story["published-at"] ?? 0));
const newestFirst = [...content.stories].sort((a, b) => published(b) - published(a));

const inSection = (id: string) => (story: CmsStory) =>
  (story.sections ?? []).some((section) => String(section.id) === id);
const withTag = (slug: string) => (story: CmsStory) => (story.tags ?? []).some((tag) => tag.slug === slug);
const byAuthor = (id?: CmsAuthor["id"]) => (story: CmsStory) =>
  (story.authors ?? []).some((author) => author.id === id);

/** By id or by slug. */
const authorOf = (name?: string) => content.authors.find(({ id, slug }) => String(id) === name || slug === name);

/** How well a story answers a search: a word in the headline weighs more than one in the text about it. */
function score(story: CmsStory, words: readonly string[]) {
  const headline = (story.headline ?? "").toLowerCase();
  const names = [...(story.tags ?? []), ...(story.authors ?? []), ...(story.sections ?? [])].map(({ name }) => name);
  const rest = [story.subheadline, story.summary, ...names].join(" ").toLowerCase();
  const each = words.map((word) => (headline.includes(word) ? 3 : 0) + (rest.includes(word) ? 1 : 0));
  return each.every((points) => points > 0) ? each.reduce((sum, points) => sum + points, 0) : 0;
}

function search(query: Readonly<Record<string, string>>) {
  let found = newestFirst;
  if (query["section-id"]) found = found.filter(inSection(query["section-id"]));
  if (query.tag) found = found.filter(withTag(query.tag));
  const words = (query.q ?? "").toLowerCase().split(/\s+/).filter(Boolean);
  if (!words.length) return found;
  const scored = found.map((story) => ({ story, points: score(story, words) })).filter(({ points }) => points > 0);
  if (query.sort !== "latest-published") scored.sort((a, b) => b.points - a.points);
  return scored.map(({ story }) => story);
}

/** Stories that share the most with this one, of the same edition. */
function related(story: CmsStory, sectionId?: string) {
  const hindi = story.url?.includes("hindi");
  const tags = new Set((story.tags ?? []).map(({ slug }) => slug));
  const closeness = (other: CmsStory) =>
    (other.tags ?? []).filter(({ slug }) => tags.has(slug)).length + (sectionId && inSection(sectionId)(other) ? 2 : 0);
  return newestFirst
    .filter((other) => other.id !== story.id && other.url?.includes("hindi") === hindi)
    .sort((a, b) => closeness(b) - closeness(a))
    .slice(0, 6);
}

/** The content service proper. */
export const api = ({ accounts }: World) => ({
  "GET /api/v1/config": () => Response.json(content.config),
  "GET /api/v1/menu-groups": () => Response.json({ "menu-groups": content.menuGroups }),

  "GET /api/v1/members/me": (call: Call) => {
    const account = accounts.inSession(call);
    if (!account) return Response.json({ error: { message: "Not logged in" } }, { status: 401 });
    const renewed = { "set-cookie": accounts.cookie(account) };
    return Response.json({ data: { member: memberRecord(account) } }, { headers: renewed });
  },

  "GET /api/v1/collections/:slug": ({ params, query }: Call) => {
    const collection = collectionOf(params.slug ?? "");
    if (!collection) return missing("Collection");
    const items = collection.items.filter(({ type }) => !query["item-type"] || type === query["item-type"]);
    return Response.json({ ...collection, items: pageOf(items, query), "total-count": items.length });
  },

  "GET /api/v1/advanced-search": ({ query }: Call) => {
    const found = search(query);
    return Response.json({ items: pageOf(found, query).map(inList), total: found.length });
  },

  "GET /api/v1/stories/:id": ({ params }: Call) => {
    const story = storyById.get(params.id ?? "");
    return story ? Response.json({ story }) : missing("Story");
  },

  "GET /api/v1/stories-by-slug": ({ query }: Call) => {
    const story = content.stories.find(({ slug }) => slug === query.slug);
    return story ? Response.json({ story }) : missing("Story");
  },

  "GET /api/v1/stories/:id/related-stories": ({ params, query }: Call) => {
    const story = storyById.get(params.id ?? "");
    return story
      ? Response.json({ "related-stories": related(story, query["section-id"]).map(inList) })
      : missing("Story");
  },

  "GET /api/v1/authors": ({ query }: Call) => Response.json({ authors: pageOf(content.authors, query) }),

  "GET /api/v1/authors/:id": ({ params }: Call) => {
    const author = authorOf(params.id);
    return author ? Response.json({ author }) : missing("Author");
  },

  "GET /api/v1/authors/:id/collection": ({ params, query }: Call) => {
    const stories = newestFirst.filter(byAuthor(authorOf(params.id)?.id));
    return Response.json({ items: pageOf(stories, query).map(storyItem), "total-count": stories.length });
  },
});
