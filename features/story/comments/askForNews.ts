import type { CommentSort, StoryCommentPage } from "../../../data/records/comment";
import { request } from "../../../data/store/request";
import { questionsFor, type News, type Thread } from "./conversation";
import { heldConversation } from "./heldConversation";

interface Asked {
  storyId: string;
  sort: CommentSort;
  /** The comment whose replies are in sight. */
  open: number | null;
}

/** The answers come together: none of them lands by itself. */
const apart = { dontUpdateReducer: true, dontUpdateReducerOnCall: true } as const;

/** What the service leaves out is empty. */
const pageOf = (page: Partial<StoryCommentPage> | null = {}): StoryCommentPage => ({ items: [], count: 0, ...page });

/** Some of a story's comments. It throws what the store makes of a failure. */
export async function askForPage(storyId: string, query: Readonly<Record<string, unknown>>) {
  const { success, failure } = await request("GET_STORY_COMMENTS_POLLING_API", {
    ...apart,
    request: { params: { storyId }, query },
  });
  if (success) return pageOf(success.data.data);
  throw Object.assign(new Error(failure?.message), failure, { isHttpError: true });
}

/** Undefined when they can't be had: the list doesn't wait for them. */
async function askForReplies(storyId: string, commentId: number): Promise<Thread | undefined> {
  const isHeld = heldConversation(storyId)?.items.some(({ id, replies }) => id === commentId && replies?.length);
  const call = { filter: storyId, dontUpdateReducer: true, dontUpdateReducerOnCall: isHeld };
  const params = { commentId };
  const [others, featured] = await Promise.all([
    request("GET_REPLY_BY_COMMENT_ID_API", { ...call, request: { params, query: { featured: 0, sort: "asc" } } }),
    request("GET_REPLY_BY_COMMENT_FEATURED_ID_API", { ...call, request: { params, query: { featured: 1 } } }),
  ]);
  if (!others.success || !featured.success) return undefined;
  return { others: pageOf(others.success.data.data), featured: pageOf(featured.success.data.data) };
}

/** One look at what is said by now, as the profile backend would answer if it took all questions at once. */
export async function askForNews({ storyId, sort, open }: Asked) {
  const held = heldConversation(storyId);
  const { newer, older } = questionsFor(held, sort);
  const thread = open === null ? undefined : askForReplies(storyId, open);
  const pages = await Promise.all([
    askForPage(storyId, { featured: 1 }),
    askForPage(storyId, newer),
    older && askForPage(storyId, older),
  ]);
  const news: News = {
    sort,
    open,
    changes: held?.changes ?? 0,
    featured: pages[0],
    newer: pages[1],
    older: pages[2],
    thread: await thread,
  };
  return { status: 200, data: { code: 900, data: news } };
}
