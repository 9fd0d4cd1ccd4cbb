import type { CommentSort, Conversation, StoryComment, StoryCommentPage } from "../../../data/records/comment";
import {
  getUpdateQueries,
  changeComment,
  addComment,
  mergeCommentUpdates,
  appendCommentPage,
  type CommentUpdates,
} from "./conversation";

/** Parses "1 2* 3" to three comments, of which the second is featured. */
const parseComments = (shorthand: string): StoryComment[] =>
  (shorthand.match(/\S+/g) ?? []).map((word) => ({
    id: parseInt(word),
    is_featured: word.endsWith("*"),
    reply_count: 0,
    replies: [],
  }));
const getIds = (conversation?: Conversation) => conversation?.items.map(({ id }) => id).join(" ");

type Query = Partial<Record<"featured" | "limit" | "latest_comment_id" | "previous_comment_id", number>>;

/** Imitates the service: returns the page of `allComments` that matches the query. */
function getCommentPage(allComments: readonly StoryComment[], sort: CommentSort, query: Query): StoryCommentPage {
  const { featured, limit, latest_comment_id: afterId = 0, previous_comment_id: upToId = Infinity } = query;
  const matchingComments = allComments
    .filter(({ id, is_featured }) => Number(is_featured) === featured && id > afterId && id <= upToId)
    .sort((first, second) => (sort === "asc" ? first.id - second.id : second.id - first.id));
  return { items: matchingComments.slice(0, limit), count: matchingComments.length };
}

function getUpdates(
  conversation: Conversation | undefined,
  allComments: readonly StoryComment[],
  sort: CommentSort = "desc",
): CommentUpdates {
  const { newerQuery, olderQuery } = getUpdateQueries(conversation, sort);
  return {
    sort,
    revision: conversation?.revision ?? 0,
    featuredCommentsPage: getCommentPage(allComments, sort, { featured: 1 }),
    newerPage: getCommentPage(allComments, sort, newerQuery),
    olderPage: olderQuery && getCommentPage(allComments, sort, olderQuery),
    expandedCommentId: null,
  };
}
const mergePolledComments = (conversation: Conversation | undefined, allCommentIds: string, sort?: CommentSort) =>
  mergeCommentUpdates(conversation, getUpdates(conversation, parseComments(allCommentIds), sort));

test.each<[string, CommentSort, ...[allCommentIds: string, listedCommentIds: string][]]>([
  ["nothing changes", "desc", ["1 2 3 4 5 6 7", "7 6 5 4 3"], ["1 2 3 4 5 6 7", "7 6 5 4 3"]],
  ["the first comment is added", "desc", ["", ""], ["1", "1"]],
  ["a comment is added", "desc", ["1 2 3 4 5 6", "6 5 4 3 2"], ["1 2 3 4 5 6 7", "7 6 5 4 3 2"]],
  ["a comment is featured", "desc", ["1 2 3 4 5 6", "6 5 4 3 2"], ["1 2 3 4* 5 6", "4 6 5 3 2"]],
  ["the oldest comment is featured", "desc", ["1* 2 3 4 5 6 7", "1 7 6 5 4 3"], ["1* 2 3 4 5 6 7", "1 7 6 5 4 3"]],
  ["a comment is no longer featured", "desc", ["1 2 3 4* 5 6", "4 6 5 3 2 1"], ["1 2 3 4 5 6", "6 5 4 3 2 1"]],
  ["one of two featured comments is no longer featured", "desc", ["1* 2*", "2 1"], ["1 2*", "2 1"]],
  [
    "a comment is added in ascending order",
    "asc",
    ["1 2 3* 4 5 6 7 8", "3 1 2 4 5 6"],
    ["1 2 3* 4 5 6 7 8 9", "3 1 2 4 5 6 7 8 9"],
  ],
])("updates the list when %s", (_, sort, ...updates) => {
  let conversation: Conversation | undefined;
  for (const [allCommentIds, listedCommentIds] of updates) {
    conversation = mergePolledComments(conversation, allCommentIds, sort);
    expect([getIds(conversation), conversation?.count]).toEqual([
      listedCommentIds,
      parseComments(allCommentIds).length,
    ]);
  }
  const syncedConversation = mergePolledComments(conversation, updates.at(-1)![0], sort);
  expect(mergePolledComments(syncedConversation, updates.at(-1)![0], sort)).toBe(syncedConversation);
});

test("starts over with a new order, and keeps further pages", () => {
  const oldestFirstConversation = mergePolledComments(
    mergePolledComments(undefined, "1 2 3 4 5 6 7 8", "asc"),
    "1 2 3 4 5 6 7 8",
    "asc",
  );
  const newestFirstConversation = mergePolledComments(oldestFirstConversation, "1 2 3 4 5 6 7 8");
  expect(getIds(newestFirstConversation)).toBe("8 7 6 5 4");
  const conversationWithSecondPage = appendCommentPage(newestFirstConversation!, {
    items: parseComments("4 3 2 1"),
    count: 4,
  });
  expect(getIds(mergePolledComments(conversationWithSecondPage, "1 2 3 4 5 6 7 8 9"))).toBe("9 8 7 6 5 4 3 2 1");
});

const ownComment: StoryComment = { id: 9, comments: "Mine", is_featured: false };

test.each<[string, (conversation: Conversation) => Conversation]>([
  ["a comment", (conversation) => addComment(conversation, ownComment)],
  ["a reply", (conversation) => addComment(conversation, { ...ownComment, parent_id: 3 })],
  ["an edit", (conversation) => changeComment(conversation, 3, { comments: "Better" })],
  ["another page", (conversation) => appendCommentPage(conversation, { items: parseComments("1"), count: 1 })],
])("keeps %s when a response to an earlier poll arrives", (_, change) => {
  const conversation = mergePolledComments(undefined, "1 2 3")!;
  const earlierUpdates = getUpdates(conversation, parseComments("1 2 3"));
  const changedConversation = change(conversation);
  expect(mergeCommentUpdates(changedConversation, earlierUpdates)).toBe(changedConversation);
});

test("lists a new comment once, at its final position, whether the app or a poll adds it first", () => {
  const conversation = mergePolledComments(undefined, "1 2* 3")!;
  const conversationWithSentComment = addComment(conversation, ownComment);
  expect([getIds(conversationWithSentComment), conversationWithSentComment.count]).toEqual(["2 9 3 1", 4]);
  expect(getIds(mergePolledComments(conversationWithSentComment, "1 2* 3 9"))).toBe("2 9 3 1");
  const polledConversation = mergePolledComments(conversation, "1 2* 3 9")!;
  expect([
    getIds(addComment(polledConversation, ownComment)),
    addComment(polledConversation, ownComment).count,
  ]).toEqual(["2 9 3 1", 4]);
  // If others have commented just before the user, their comments are added without dropping older ones.
  expect(getIds(mergePolledComments(conversationWithSentComment, "1 2* 3 7 8 9"))).toBe("2 9 8 7 3 1");
  // The first page still loads if the user comments before the list has loaded.
  expect(getIds(mergePolledComments(addComment(undefined, ownComment), "1 2* 3 9"))).toBe("2 9 3 1");
});

describe("expanded replies", () => {
  const parseCommentPage = (shorthand: string): StoryCommentPage => ({
    items: parseComments(shorthand),
    count: parseComments(shorthand).length,
  });
  const replyPages = {
    featuredRepliesPage: parseCommentPage("13*"),
    nonFeaturedRepliesPage: parseCommentPage("11 12"),
  };
  const allComments = parseComments("1 2 3").map((comment) => ({ ...comment, reply_count: 3 }));
  const conversationWithoutReplies = mergePolledComments(undefined, "1 2 3");
  const conversation = mergeCommentUpdates(conversationWithoutReplies, {
    ...getUpdates(conversationWithoutReplies, allComments),
    expandedCommentId: 2,
    replyPages,
  })!;
  const findSecondComment = (conversation?: Conversation) => conversation?.items.find(({ id }) => id === 2);
  const getReplyIds = (comment?: StoryComment) => comment?.replies?.map(({ id }) => id);

  test("stay when their request fails and the comment changes", () => {
    expect(getReplyIds(findSecondComment(conversation))).toEqual([13, 11, 12]);
    const commentsAfterDeletion = allComments.map((comment) =>
      comment.id === 2 ? { ...comment, is_deleted: true } : comment,
    );
    const updatedComment = findSecondComment(
      mergeCommentUpdates(conversation, { ...getUpdates(conversation, commentsAfterDeletion), expandedCommentId: 2 }),
    );
    expect([getReplyIds(updatedComment), updatedComment?.reply_count, updatedComment?.is_deleted]).toEqual([
      [13, 11, 12],
      3,
      true,
    ]);
  });

  test("are shown if all are featured", () => {
    const updatedConversation = mergeCommentUpdates(conversation, {
      ...getUpdates(conversation, allComments),
      expandedCommentId: 2,
      replyPages: { ...replyPages, nonFeaturedRepliesPage: parseCommentPage("14*") },
    });
    expect(getReplyIds(findSecondComment(updatedConversation))).toEqual([13, 14]);
  });

  test("stay when the comment is edited and the response has none", () => {
    const changedComment = findSecondComment(
      changeComment(conversation, 2, { id: 2, comments: "Better", replies: [], reply_count: 0 }),
    );
    expect([changedComment?.comments, getReplyIds(changedComment), changedComment?.reply_count]).toEqual([
      "Better",
      [13, 11, 12],
      3,
    ]);
  });

  test("keep the other replies when one changes", () => {
    const previousReplies = findSecondComment(conversation)!.replies!;
    const replies = findSecondComment(changeComment(conversation, 11, { is_liked: true }))!.replies!;
    expect(replies[1]).toEqual({ ...previousReplies[1], is_liked: true });
    expect([replies[0], replies[2]]).toEqual([previousReplies[0], previousReplies[2]]);
  });
});
