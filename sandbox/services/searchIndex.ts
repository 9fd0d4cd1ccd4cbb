import type { CmsStory } from "../../data/records/story";
import { picture } from "../content/desk/pictures";
import type { SandboxState } from "../sandboxState";
import { parseFilter } from "../search/parseFilter";
import { searchStories, type StoryMatch } from "../search/storyIndex";
import { highlightMatches, splitWords } from "../search/words";
import { toPlainObject, toText, toInteger, type Call, type Service } from "../server/service";

const appId = "SAMPLE0APP";
const apiKey = "sample-search-only-key";
const storyIndex = "kesto_stories";
/** Attributes whose values can be searched themselves. */
const searchableFacets = ["authors", "sections"] as const;
const mostHits = 1000;

const errorResponse = (status: number, message: string) => Response.json({ message, status }, { status });

const getNames = (named: readonly { name: string }[] = []) => named.map(({ name }) => name);

/** What the outlet sends to the index for each of its stories. */
const toIndexRecord = (story: CmsStory, { settings }: SandboxState) => ({
  objectID: story.id,
  id: story.id,
  headline: story.headline ?? "",
  slug: story.slug ?? "",
  imgUrl: `${settings.S3_BASE_URL}${story["hero-image-s3-key"] ?? picture("fallback").key}?w=480&fmt=webp`,
  authors: getNames(story.authors),
  sections: getNames(story.sections),
  publishedDate: Number(story["first-published-at"]),
  language: story.id.startsWith("hindi-") ? "hi" : "en",
  pagemap: { NewsArticle: [{ articleSection: story.sections?.[0]?.name }] },
});

type StoryRecord = ReturnType<typeof toIndexRecord>;

function withHighlights(record: StoryRecord, { matched }: StoryMatch, words: readonly string[]) {
  const mark = (value: string) => highlightMatches(value, words, matched);
  const { headline, authors, sections } = record;
  return {
    ...record,
    _highlightResult: { headline: mark(headline), authors: authors.map(mark), sections: sections.map(mark) },
  };
}

function search(state: SandboxState, asked: Readonly<Record<string, unknown>>) {
  const query = toText(asked.query);
  const filter = parseFilter(toText(asked.filters));
  const words = splitWords(query);
  const found = searchStories(query)
    .map((each) => ({ each, record: toIndexRecord(each.story, state) }))
    .filter(({ record: { pagemap: _, ...record } }) => filter(record));
  return { query, words, found };
}

function hits(state: SandboxState, asked: Readonly<Record<string, unknown>>) {
  const { query, words, found } = search(state, asked);
  const page = toInteger(String(asked.page ?? ""), 0);
  const hitsPerPage = Math.min(toInteger(String(asked.hitsPerPage ?? ""), 20), mostHits);
  const reachable = found.slice(0, mostHits);
  return {
    hits: reachable
      .slice(page * hitsPerPage, (page + 1) * hitsPerPage)
      .map(({ each, record }) => withHighlights(record, each, words)),
    nbHits: found.length,
    page,
    nbPages: Math.ceil(reachable.length / hitsPerPage),
    hitsPerPage,
    exhaustiveNbHits: true,
    query,
    params: new URLSearchParams({ query, page: String(page), hitsPerPage: String(hitsPerPage) }).toString(),
    processingTimeMS: 1,
    index: asked.indexName,
  };
}

/** The values of one attribute, those of the most stories first. */
function facetHits(state: SandboxState, asked: Readonly<Record<string, unknown>>) {
  const facet = searchableFacets.find((name) => name === asked.facet);
  if (!facet)
    throw errorResponse(
      400,
      `Cannot search in \`${toText(asked.facet)}\` attribute, you need to add \`searchable(${toText(asked.facet)})\` to attributesForFaceting.`,
    );
  const typed = splitWords(toText(asked.facetQuery));
  const counts = new Map<string, number>();
  for (const { record } of search(state, asked).found)
    for (const value of record[facet]) counts.set(value, (counts.get(value) ?? 0) + 1);

  const found = [...counts].flatMap(([value, count]) => {
    const words = splitWords(value);
    const matched = words.filter((word) => typed.some((each) => word.startsWith(each)));
    const fits = typed.every((each) => words.some((word) => word.startsWith(each)));
    return fits ? [{ value, highlighted: highlightMatches(value, typed, new Set(matched)).value, count }] : [];
  });
  found.sort((a, b) => b.count - a.count || a.value.localeCompare(b.value));
  const most = Math.min(toInteger(String(asked.maxFacetHits ?? ""), 10), 100);
  return { facetHits: found.slice(0, most), exhaustiveFacetsCount: true, processingTimeMS: 1 };
}

const hasValidKey = ({ query, headers }: Call) => {
  const sent = (name: string) => query[name] ?? headers[name];
  return sent("x-algolia-application-id") === appId && sent("x-algolia-api-key") === apiKey;
};

/** The search index of the outlet's stories. */
export const searchIndex: Service = {
  name: "searchIndex",
  settings: (origin) => ({
    SEARCH_INDEX_BASE_URL: origin,
    SEARCH_INDEX_APP_ID: appId,
    SEARCH_INDEX_API_KEY: apiKey,
  }),
  createRoutes: (state) => ({
    "POST /1/indexes/*/queries": (call) => {
      if (!hasValidKey(call)) return errorResponse(403, "Invalid Application-ID or API key");
      const { requests } = toPlainObject(call.body);
      if (!Array.isArray(requests)) return errorResponse(400, "No requests");
      try {
        const results = requests.map(toPlainObject).map((asked) => {
          if (asked.indexName !== storyIndex)
            throw errorResponse(404, `Index ${toText(asked.indexName)} does not exist`);
          return asked.type === "facet" ? facetHits(state, asked) : hits(state, asked);
        });
        return Response.json({ results });
      } catch (thrown) {
        if (thrown instanceof SyntaxError) return errorResponse(400, thrown.message);
        throw thrown;
      }
    },
  }),
};
