import type { CommentSort } from "../../../data/records/comment";
import { request, type Ended } from "../../../data/store/request";
import { questionsFor, type News, type Thread } from "./conversation";
import { heldConversation } from "./heldConversation";

interface Asked {
  storyId: string;
  sort: CommentSort;
  /** The comment whose replies are in sight. */
  open: number | null;
}

/** The answers come together: none of them lands by itself. */
export const apart = { dontUpdateReducer: true, dontUpdateReducerOnCall: true } as const;

function payloadOf<Payload>({ success, failure }: Ended<Payload>): Payload {
  if (success) return success.data.data;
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
  return { others: others.success.data.data, featured: featured.success.data.data };
}

/** One look at what is said by now, as the profile backend would answer if it took all questions at once. */
export async function askForNews({ storyId, sort, open }: Asked) {
  const held = heldConversation(storyId);
  const { newer, older } = questionsFor(held, sort);
  const ask = async (query: object) =>
    payloadOf(
      await request("GET_STORY_COMMENTS_POLLING_API", {
        ...apart,
        request: { params: { storyId }, query: { ...query } },
      }),
    );
  const thread = open === null ? undefined : askForReplies(storyId, open);
  const answers = await Promise.all([ask({ featured: 1 }), ask(newer), older && ask(older)]);
  const news: News = {
    sort,
    open,
    changes: held?.changes ?? 0,
    featured: answers[0],
    newer: answers[1],
    older: answers[2],
    thread: await thread,
  };
  return { status: 200, data: { code: 900, data: news } };
}
