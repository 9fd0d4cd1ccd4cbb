/*
 * Imitates Algolia's endpoint for several queries at once, with Kestoria's stories as the index.
 * An entry in `requests` is either a search for facet values or a search for stories, and both
 * start in `filterStories`, which finds the matching stories, turns them into index records and
 * applies the filter. Stories are then cut into pages and highlighted, while facet values are
 * counted and ranked. The functions here keep nothing between requests; they use `state` for the
 * image URLs in the records.
 */
import type { CmsStory } from "../../data/records/story";
import { getPicture } from "../content/builders/pictures";
import type { SandboxState } from "../sandboxState";
import { parseFilter } from "../search/parseFilter";
import { searchStories, type StoryMatch } from "../search/storyIndex";
import { highlightMatches, splitWords } from "../search/words";
import { toPlainObject, toText, toInteger, type ServiceRequest, type Service } from "../server/service";

const appId = "SAMPLE0APP";
const apiKey = "sample-search-only-key";
const INDEX_NAME = "kesto_stories";
/** Attributes whose values can be searched, for example to find an author by name. */
const searchableFacets = ["authors", "sections"] as const;
/** Maximum number of hits on all pages together. `nbHits` also counts the hits beyond this limit. */
const MAX_HITS = 1000;

/**
 * Callers either return this response or throw it, to leave a nested function early.
 */
const errorResponse = (status: number, message: string) => Response.json({ message, status }, { status });

const getNames = (items: readonly { name: string }[] = []) => items.map(({ name }) => name);

/**
 * Builds the flat record that filters, facets and hits work on. The language comes from the id:
 * one that starts with "hindi-" gives "hi", and others give "en". A story without a hero image
 * gets the fallback picture.
 */
const toIndexRecord = (story: CmsStory, { settings }: SandboxState) => ({
  objectID: story.id,
  id: story.id,
  headline: story.headline ?? "",
  slug: story.slug ?? "",
  imgUrl: `${settings.S3_BASE_URL}${story["hero-image-s3-key"] ?? getPicture("fallback").key}?w=480&fmt=webp`,
  authors: getNames(story.authors),
  sections: getNames(story.sections),
  publishedDate: Number(story["first-published-at"]),
  language: story.id.startsWith("hindi-") ? "hi" : "en",
  pagemap: { NewsArticle: [{ articleSection: story.sections?.[0]?.name }] },
});

type StoryRecord = ReturnType<typeof toIndexRecord>;

function withHighlights(record: StoryRecord, { matchedWords }: StoryMatch, queryWords: readonly string[]) {
  const highlight = (value: string) => highlightMatches(value, queryWords, matchedWords);
  const { headline, authors, sections } = record;
  return {
    ...record,
    _highlightResult: {
      headline: highlight(headline),
      authors: authors.map(highlight),
      sections: sections.map(highlight),
    },
  };
}

function filterStories(state: SandboxState, params: Readonly<Record<string, unknown>>) {
  const query = toText(params.query);
  const filter = parseFilter(toText(params.filters));
  const queryWords = splitWords(query);
  // The filter gets the record without `pagemap`, the one nested field; the record in the result
  // still has it.
  const results = searchStories(query)
    .map((match) => ({ match, record: toIndexRecord(match.story, state) }))
    .filter(({ record: { pagemap: _, ...record } }) => filter(record));
  return { query, queryWords, results };
}

function getPageOfHits(state: SandboxState, params: Readonly<Record<string, unknown>>) {
  const { query, queryWords, results } = filterStories(state, params);
  const page = toInteger(String(params.page ?? ""), 0);
  const hitsPerPage = Math.min(toInteger(String(params.hitsPerPage ?? ""), 20), MAX_HITS);
  // Limits what can be paged through, while `nbHits` below keeps the full count. With 1250 matches
  // and 20 hits per page, `nbHits` is 1250 and `nbPages` is 50. Pages count from 0, so page 2
  // holds the matches at positions 40 to 59, and page 50 is empty.
  const resultsUpToLimit = results.slice(0, MAX_HITS);
  return {
    hits: resultsUpToLimit
      .slice(page * hitsPerPage, (page + 1) * hitsPerPage)
      .map(({ match, record }) => withHighlights(record, match, queryWords)),
    nbHits: results.length,
    page,
    nbPages: Math.ceil(resultsUpToLimit.length / hitsPerPage),
    hitsPerPage,
    exhaustiveNbHits: true,
    query,
    params: new URLSearchParams({ query, page: String(page), hitsPerPage: String(hitsPerPage) }).toString(),
    processingTimeMS: 1,
    index: params.indexName,
  };
}

/** Returns the values of an attribute that match the words in `facetQuery`, most frequent first. */
function searchFacetValues(state: SandboxState, params: Readonly<Record<string, unknown>>) {
  // Yields one of the two known names, not the request's text, so that `record[facetName]` below
  // is certain to be a list of names.
  const facetName = searchableFacets.find((name) => name === params.facet);
  if (!facetName)
    throw errorResponse(
      400,
      `Cannot search in \`${toText(params.facet)}\` attribute, you need to add \`searchable(${toText(params.facet)})\` to attributesForFaceting.`,
    );
  const typedWords = splitWords(toText(params.facetQuery));
  const storyCountsByValue = new Map<string, number>();
  // Counts values in the stories left after the query and the filter, so a value that occurs only
  // in other stories isn't offered.
  for (const { record } of filterStories(state, params).results)
    for (const value of record[facetName]) storyCountsByValue.set(value, (storyCountsByValue.get(value) ?? 0) + 1);

  const facetHits = [...storyCountsByValue].flatMap(([value, count]) => {
    const valueWords = splitWords(value);
    const matchedWords = valueWords.filter((word) => typedWords.some((typedWord) => word.startsWith(typedWord)));
    // Each typed word must begin some word of the value: "an" and "ra" match the words "anita" and
    // "rao", but "an" and "xy" don't. If nothing is typed, every value matches, which gives a list
    // of the most frequent ones.
    const isMatch = typedWords.every((typedWord) => valueWords.some((word) => word.startsWith(typedWord)));
    return isMatch
      ? [{ value, highlighted: highlightMatches(value, typedWords, new Set(matchedWords)).value, count }]
      : [];
  });
  // Values with equal counts are in alphabetical order, so the cut below gives the same result
  // each time.
  facetHits.sort((a, b) => b.count - a.count || a.value.localeCompare(b.value));
  const maxFacetHits = Math.min(toInteger(String(params.maxFacetHits ?? ""), 10), 100);
  return { facetHits: facetHits.slice(0, maxFacetHits), exhaustiveFacetsCount: true, processingTimeMS: 1 };
}

const hasValidKey = ({ query, headers }: ServiceRequest) => {
  // A credential in the query string wins; the header counts if the query string has none.
  const getCredential = (name: string) => query[name] ?? headers[name];
  return getCredential("x-algolia-application-id") === appId && getCredential("x-algolia-api-key") === apiKey;
};

/** The service that searches Kestoria's stories. */
export const searchIndexService: Service = {
  name: "searchIndex",
  // Gives the app the same id and key that `hasValidKey` compares with, so the two must stay in
  // step.
  createSettings: (origin) => ({
    SEARCH_INDEX_BASE_URL: origin,
    SEARCH_INDEX_APP_ID: appId,
    SEARCH_INDEX_API_KEY: apiKey,
  }),
  createRoutes: (state) => ({
    "POST /1/indexes/*/queries": (request) => {
      if (!hasValidKey(request)) return errorResponse(403, "Invalid Application-ID or API key");
      const { requests } = toPlainObject(request.body);
      if (!Array.isArray(requests)) return errorResponse(400, "No requests");
      try {
        // The queries share one outcome: if one of them throws, the whole request fails and the
        // results of the others are dropped.
        const results = requests.map(toPlainObject).map((params) => {
          if (params.indexName !== INDEX_NAME)
            throw errorResponse(404, `Index ${toText(params.indexName)} does not exist`);
          return params.type === "facet" ? searchFacetValues(state, params) : getPageOfHits(state, params);
        });
        return Response.json({ results });
      } catch (error) {
        // Reports a syntax error met while running a query as a bad request. Anything else,
        // including the responses thrown above, passes on to the caller.
        if (error instanceof SyntaxError) return errorResponse(400, error.message);
        throw error;
      }
    },
  }),
};
