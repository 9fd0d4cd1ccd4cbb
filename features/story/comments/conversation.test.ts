import type { CommentSort, Conversation, StoryComment, StoryCommentPage } from "../../../data/records/comment";
import {
  getUpdateQueries,
  changeComment,
  addComment,
  mergeCommentUpdates,
  appendCommentPage,
  type CommentUpdates,
} from "./conversation";

/** "1 2* 3": three comments, of which the second is featured. */
const read = (text: string): StoryComment[] =>
  (text.match(/\S+/g) ?? []).map((word) => ({
    id: parseInt(word),
    is_featured: word.endsWith("*"),
    reply_count: 0,
    replies: [],
  }));
const write = (held?: Conversation) => held?.items.map(({ id }) => id).join(" ");

type Query = Partial<Record<"featured" | "limit" | "latest_comment_id" | "previous_comment_id", number>>;

/** Answers as the service does. */
function answer(said: readonly StoryComment[], sort: CommentSort, query: Query): StoryCommentPage {
  const { featured, limit, latest_comment_id: after = 0, previous_comment_id: upTo = Infinity } = query;
  const fitting = said
    .filter(({ id, is_featured }) => Number(is_featured) === featured && id > after && id <= upTo)
    .sort((one, other) => (sort === "asc" ? one.id - other.id : other.id - one.id));
  return { items: fitting.slice(0, limit), count: fitting.length };
}

function getUpdates(
  held: Conversation | undefined,
  said: readonly StoryComment[],
  sort: CommentSort = "desc",
): CommentUpdates {
  const { newer, older } = getUpdateQueries(held, sort);
  return {
    sort,
    revision: held?.changes ?? 0,
    featured: answer(said, sort, { featured: 1 }),
    newer: answer(said, sort, newer),
    older: older && answer(said, sort, older),
    openCommentId: null,
  };
}
const poll = (held: Conversation | undefined, said: string, sort?: CommentSort) =>
  mergeCommentUpdates(held, getUpdates(held, read(said), sort));

test.each<[string, CommentSort, ...[said: string, listed: string][]]>([
  ["nothing happens", "desc", ["1 2 3 4 5 6 7", "7 6 5 4 3"], ["1 2 3 4 5 6 7", "7 6 5 4 3"]],
  ["the first one is written", "desc", ["", ""], ["1", "1"]],
  ["one is written", "desc", ["1 2 3 4 5 6", "6 5 4 3 2"], ["1 2 3 4 5 6 7", "7 6 5 4 3 2"]],
  ["one is featured", "desc", ["1 2 3 4 5 6", "6 5 4 3 2"], ["1 2 3 4* 5 6", "4 6 5 3 2"]],
  ["an old one is featured", "desc", ["1* 2 3 4 5 6 7", "1 7 6 5 4 3"], ["1* 2 3 4 5 6 7", "1 7 6 5 4 3"]],
  ["one is featured no more", "desc", ["1 2 3 4* 5 6", "4 6 5 3 2 1"], ["1 2 3 4 5 6", "6 5 4 3 2 1"]],
  ["the only one is featured no more", "desc", ["1* 2*", "2 1"], ["1 2*", "2 1"]],
  ["the oldest come first", "asc", ["1 2 3* 4 5 6 7 8", "3 1 2 4 5 6"], ["1 2 3* 4 5 6 7 8 9", "3 1 2 4 5 6 7 8 9"]],
])("the list while %s", (_, sort, ...looks) => {
  let held: Conversation | undefined;
  for (const [said, listed] of looks) {
    held = poll(held, said, sort);
    expect([write(held), held?.count]).toEqual([listed, read(said).length]);
  }
  const settled = poll(held, looks.at(-1)![0], sort);
  expect(poll(settled, looks.at(-1)![0], sort)).toBe(settled);
});

test("another order begins anew, and a page goes on below", () => {
  const oldest = poll(poll(undefined, "1 2 3 4 5 6 7 8", "asc"), "1 2 3 4 5 6 7 8", "asc");
  const newest = poll(oldest, "1 2 3 4 5 6 7 8");
  expect(write(newest)).toBe("8 7 6 5 4");
  const longer = appendCommentPage(newest!, { items: read("4 3 2 1"), count: 4 });
  expect(write(poll(longer, "1 2 3 4 5 6 7 8 9"))).toBe("9 8 7 6 5 4 3 2 1");
});

const mine: StoryComment = { id: 9, comments: "Mine", is_featured: false };

test.each<[string, (held: Conversation) => Conversation]>([
  ["a comment", (held) => addComment(held, mine)],
  ["a reply", (held) => addComment(held, { ...mine, parent_id: 3 })],
  ["a changed text", (held) => changeComment(held, 3, { comments: "Better" })],
  ["a further page", (held) => appendCommentPage(held, { items: read("1"), count: 1 })],
])("%s isn't taken back by news from before it", (_, change) => {
  const held = poll(undefined, "1 2 3")!;
  const early = getUpdates(held, read("1 2 3"));
  const changed = change(held);
  expect(mergeCommentUpdates(changed, early)).toBe(changed);
});

test("one's own comment stands once, in its lasting place, whoever brings it first", () => {
  const held = poll(undefined, "1 2* 3")!;
  const sent = addComment(held, mine);
  expect([write(sent), sent.count]).toEqual(["2 9 3 1", 4]);
  expect(write(poll(sent, "1 2* 3 9"))).toBe("2 9 3 1");
  const polled = poll(held, "1 2* 3 9")!;
  expect([write(addComment(polled, mine)), addComment(polled, mine).count]).toEqual(["2 9 3 1", 4]);
  // Others wrote just before: nothing older leaves the list for that.
  expect(write(poll(sent, "1 2* 3 7 8 9"))).toBe("2 9 8 7 3 1");
  // Before the list has arrived, it is still asked for from its beginning.
  expect(write(poll(addComment(undefined, mine), "1 2* 3 9"))).toBe("2 9 3 1");
});

describe("an open thread", () => {
  const replies = (text: string): StoryCommentPage => ({ items: read(text), count: read(text).length });
  const thread = { featured: replies("13*"), others: replies("11 12") };
  const said = read("1 2 3").map((comment) => ({ ...comment, reply_count: 3 }));
  const first = poll(undefined, "1 2 3");
  const held = mergeCommentUpdates(first, { ...getUpdates(first, said), openCommentId: 2, replyPages: thread })!;
  const second = (conversation?: Conversation) => conversation?.items.find(({ id }) => id === 2);
  const ids = (comment?: StoryComment) => comment?.replies?.map(({ id }) => id);

  test("holds its replies while they can't be had, under a comment that changes", () => {
    expect(ids(second(held))).toEqual([13, 11, 12]);
    const deleted = said.map((comment) => (comment.id === 2 ? { ...comment, is_deleted: true } : comment));
    const later = second(mergeCommentUpdates(held, { ...getUpdates(held, deleted), openCommentId: 2 }));
    expect([ids(later), later?.reply_count, later?.is_deleted]).toEqual([[13, 11, 12], 3, true]);
  });

  test("shows featured replies alone", () => {
    const alone = mergeCommentUpdates(held, {
      ...getUpdates(held, said),
      openCommentId: 2,
      replyPages: { ...thread, others: replies("14*") },
    });
    expect(ids(second(alone))).toEqual([13, 14]);
  });

  test("stays when its comment is changed, of whose replies the answer says nothing", () => {
    const changed = second(changeComment(held, 2, { id: 2, comments: "Better", replies: [], reply_count: 0 }));
    expect([changed?.comments, ids(changed), changed?.reply_count]).toEqual(["Better", [13, 11, 12], 3]);
  });

  test("a change to one reply leaves the others as they are", () => {
    const before = second(held)!.replies!;
    const after = second(changeComment(held, 11, { is_liked: true }))!.replies!;
    expect(after[1]).toEqual({ ...before[1], is_liked: true });
    expect([after[0], after[2]]).toEqual([before[0], before[2]]);
  });
});
