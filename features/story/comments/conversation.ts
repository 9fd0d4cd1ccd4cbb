import type { CommentSort, Conversation, StoryComment, StoryCommentPage } from "../../../data/records/comment";

/** How many comments a page has. */
export const LIMIT = 5;

/** The replies to one comment. */
export interface ReplyPages {
  featured: StoryCommentPage;
  others: StoryCommentPage;
}

/** What the service said to one look for news. */
export interface CommentUpdates {
  sort: CommentSort;
  /** Those of the conversation when it was asked. */
  revision: number;
  featured: StoryCommentPage;
  /** Newer than the head of the list, or the first page. */
  newer: StoryCommentPage;
  /** The head, and what is listed below it. */
  older?: StoryCommentPage;
  /** The comment whose replies are in sight. */
  open: number | null;
  /** Its replies, if they could be had. */
  thread?: ReplyPages;
}

type Comments = readonly StoryComment[];

const isFeatured = ({ is_featured }: StoryComment) => Boolean(is_featured);
const has = (items: Comments, id: number) => items.some((item) => item.id === id);

function uniqueById(items: Comments): Comments {
  const seen = new Set<number>();
  return items.filter(({ id }) => !seen.has(id) && seen.add(id));
}

/** The comment as it was, where nothing about it is new: then it isn't drawn again. */
function reuseIfEqual(before: StoryComment | undefined, now: StoryComment): StoryComment {
  if (!before) return now;
  if (JSON.stringify(before) === JSON.stringify(now)) return before;
  const replies = now.replies?.map((reply) =>
    reuseIfEqual(
      before.replies?.find(({ id }) => id === reply.id),
      reply,
    ),
  );
  return { ...now, replies };
}

const emptyConversation: Conversation = { items: [], count: 0, changes: 0 };

/** What to ask for, beside the featured comments: what is new, and what is listed already. */
export function getUpdateQueries(conversation = emptyConversation, sort: CommentSort) {
  const { items, head } = conversation.sort === sort ? conversation : emptyConversation; // a list in another order is no help
  const others = { featured: 0, sort };
  if (head === undefined) return { newer: { ...others, limit: LIMIT } };
  return {
    newer: { ...others, latest_comment_id: head },
    // Those that are featured may be so no more.
    older: { ...others, previous_comment_id: head, limit: items.filter(({ id }) => id <= head).length },
  };
}

/**
 * The oldest comment that a list goes down to: those that leave it for the featured ones must not draw in others at its
 * end.
 */
const getOldestListedId = ({ items, isAtEnd }: Conversation) =>
  isAtEnd ? 0 : Math.min(...items.filter((item) => !isFeatured(item)).map(({ id }) => id));

function mergeReplies({ featured, others }: ReplyPages) {
  const replies = uniqueById([...featured.items, ...others.items]);
  return { replies, reply_count: replies.length };
}

/**
 * The list with what is new, or the same object when nothing is. News from before something was done to the list would
 * take that back.
 */
export function mergeCommentUpdates(
  conversation: Conversation | undefined,
  updates: CommentUpdates,
): Conversation | undefined {
  const { sort, revision, featured, newer, older, open, thread } = updates;
  if ((conversation?.changes ?? 0) !== revision) return conversation;

  const end = conversation?.sort === "desc" ? getOldestListedId(conversation) : 0;
  const listed = older?.items.filter(({ id }) => id >= end) ?? [];
  const rest = sort === "asc" ? [...listed, ...newer.items] : [...newer.items, ...listed];
  const before = new Map(conversation?.items.map((item) => [item.id, item]));

  const items = uniqueById([...featured.items, ...rest]).map((item) => {
    const old = before.get(item.id);
    if (item.id !== open) return reuseIfEqual(old, item);
    const { replies, reply_count } = thread ? mergeReplies(thread) : (old ?? item);
    return reuseIfEqual(old, { ...item, replies, reply_count });
  });

  const count = featured.count + newer.count + (older?.count ?? 0);
  const head = rest[0]?.id;
  const isSameList =
    conversation?.items.length === items.length && items.every((item, i) => item === conversation.items[i]);
  if (isSameList && conversation.count === count && conversation.head === head && conversation.sort === sort)
    return conversation;
  // The oldest come in one go after the first few.
  const isAtEnd = older ? conversation?.isAtEnd : sort === "asc" || newer.items.length < LIMIT;
  return { items, count, sort, head, isAtEnd, changes: revision };
}

/** Further down the list. */
export const appendCommentPage = (conversation: Conversation, { items }: StoryCommentPage): Conversation => ({
  ...conversation,
  items: uniqueById([...conversation.items, ...items]),
  isAtEnd: items.length < LIMIT,
  changes: conversation.changes + 1,
});

/** A new comment where the list will have it from now on, or a new reply at the end of its thread. */
export function addComment(conversation = emptyConversation, comment: StoryComment): Conversation {
  const { items, sort } = conversation;
  const revision = conversation.changes + 1;
  const { parent_id: parent } = comment;
  if (parent) {
    const answered = items.map((item) => {
      const { id, replies = [], reply_count: replyCount = 0 } = item;
      if (id !== parent || has(replies, comment.id)) return item;
      return { ...item, replies: [...replies, comment], reply_count: replyCount + 1 };
    });
    return { ...conversation, items: answered, changes: revision };
  }
  if (has(items, comment.id)) return { ...conversation, changes: revision };
  const place = sort === "asc" ? items.length : items.filter(isFeatured).length;
  const added = { ...comment, reply_count: 0, replies: [] };
  return {
    ...conversation,
    items: [...items.slice(0, place), added, ...items.slice(place)],
    count: conversation.count + 1,
    changes: revision,
  };
}

/** One comment or reply changed, and all others as they are by now, also the replies to it. */
export function changeComment(conversation: Conversation, id: number, change: Partial<StoryComment>): Conversation {
  const changed = (comment: StoryComment): StoryComment => {
    const { replies, reply_count } = comment;
    if (comment.id === id) return { ...comment, ...change, replies, reply_count };
    return has(replies ?? [], id) ? { ...comment, replies: replies?.map(changed) } : comment;
  };
  return { ...conversation, items: conversation.items.map(changed), changes: conversation.changes + 1 };
}
